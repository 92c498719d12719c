import { type ComponentType, lazy } from "react";

/** The delay in milliseconds before a lazily loaded component's failed import is retried. */
const PAUSE = 3000;

/** Works like React's `lazy`, but retries the import until it succeeds, as after a lost network. */
export const lazyPart = <Props extends object>(load: () => Promise<ComponentType<Props>>) =>
  lazy(async () => {
    for (;;) {
      try {
        return { default: await load() };
      } catch {
        await new Promise((resolve) => setTimeout(resolve, PAUSE));
      }
    }
  });
