import type { ComponentType } from "react";
import { useFinishAnimations } from "@/design/hooks/useFinishAnimations";

/** The same screen, which draws nothing before the transition to it has ended. */
export function withLazyFocus<Props extends object>(Page: ComponentType<Props>) {
  return function LazyFocus(props: Props) {
    return useFinishAnimations() ? <Page {...props} /> : null;
  };
}
