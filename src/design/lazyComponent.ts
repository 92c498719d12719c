import { type ComponentType, lazy } from "react";

/** The delay in milliseconds before a lazily loaded component's failed import is retried. */
const RETRY_DELAY = 3000;

/** Works like React's `lazy`, but retries the import until it succeeds, as after a lost network. */
export const lazyComponent = <Props extends object>(load: () => Promise<ComponentType<Props>>) =>
  lazy(async () => {
    for (;;) {
      try {
        return { default: await load() };
      } catch {
        await new Promise((resolve) => setTimeout(resolve, RETRY_DELAY));
      }
    }
  });
