import { type ReactNode, useId } from "react";
import { Svg, type SvgProps } from "@/platform/views/svg";

export type Drawing = (props: SvgProps) => ReactNode;

type Frame = { width: number; height: number } & Pick<SvgProps, "preserveAspectRatio">;

/**
 * Creates a component that renders fixed SVG artwork at any size. Each instance gets unique ids for
 * its gradients and masks. A shared id could resolve to a copy in a hidden screen, which browsers
 * do not paint.
 */
export function drawing(frame: Frame, artwork: (id: string) => ReactNode): Drawing {
  // biome-ignore lint/correctness/noComponentHookFactories: the factory runs only at module load
  return function FixedArtwork(props) {
    const id = useId();
    return (
      <Svg {...frame} viewBox={`0 0 ${frame.width} ${frame.height}`} {...props}>
        {artwork(id)}
      </Svg>
    );
  };
}
