import type { ReactNode } from "react";

export type TopLayerProps = {
  /** The message that the children show, if any. Each message has a number of its own. */
  message: { number: number; text: string };
  children: ReactNode;
};
