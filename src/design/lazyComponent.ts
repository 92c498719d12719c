import { type ComponentType, lazy } from "react";
import { untilImported } from "@/core/untilImported";

/** Works like React's `lazy`, which fails for good after one failed import, but retries. */
export const lazyComponent = <Props extends object>(load: () => Promise<ComponentType<Props>>) =>
  lazy(async () => ({ default: await untilImported(load) }));
