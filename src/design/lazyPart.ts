import { type ComponentType, lazy } from "react";

/** Milliseconds between two attempts. */
const PAUSE = 3000;

/** A part that the page does without until its code has come; a lost network is waited out. */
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
