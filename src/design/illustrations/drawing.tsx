import { type ReactNode, useId } from "react";
import { Svg, type SvgProps } from "@/platform/views/svg";

export type Drawing = (props: SvgProps) => ReactNode;

type Frame = { width: number; height: number } & Pick<SvgProps, "preserveAspectRatio">;

/**
 * A component that draws fixed artwork in the size its caller asks for. Gradients and masks need a
 * name of their own in each copy: a browser finds none in a hidden screen.
 */
export function drawing(frame: Frame, artwork: (id: string) => ReactNode): Drawing {
  // biome-ignore lint/correctness/noComponentHookFactories: called while modules load, never while drawing
  return function FixedArtwork(props) {
    const id = useId();
    return (
      <Svg {...frame} viewBox={`0 0 ${frame.width} ${frame.height}`} {...props}>
        {artwork(id)}
      </Svg>
    );
  };
}
