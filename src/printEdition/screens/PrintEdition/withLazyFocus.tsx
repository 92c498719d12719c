import type { ComponentType } from "react";
import { useFinishAnimations } from "@/design/hooks/useFinishAnimations";

/** Wraps a screen so that it renders nothing until the navigation transition has ended. */
export function withLazyFocus<Props extends object>(Page: ComponentType<Props>) {
  return function LazyFocus(props: Props) {
    return useFinishAnimations() ? <Page {...props} /> : null;
  };
}
