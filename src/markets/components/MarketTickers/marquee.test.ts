import { renderHook } from "@testing-library/react";
import { useStarts } from "./marquee";

test.each([
  [true, [1, 1, 2, 3]],
  [false, [0, 0, 1, 2]],
])(
  "with autoPlay %s, each change of `playing` starts the ticker strip again",
  (autoPlay, starts) => {
    const { result, rerender } = renderHook(({ playing }) => useStarts(autoPlay, playing), {
      initialProps: { playing: false },
    });
    const seen = [false, false, true, false].map((playing) => {
      rerender({ playing });
      return result.current;
    });
    expect(seen).toEqual(starts);
  },
);
