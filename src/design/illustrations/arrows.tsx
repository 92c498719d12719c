import { G, Path } from "@/platform/views/svg";
import { drawing } from "./drawing";

export const tripleArrows = drawing(
  { width: 14, height: 36, preserveAspectRatio: "xMidYMid meet" },
  () => <Path d="M0 0h14l-7 10zM0 13h14l-7 10zM0 26h14l-7 10z" fill="#fff" />,
);

export const dashedArrow = drawing(
  { width: 90, height: 200, preserveAspectRatio: "xMaxYMax meet" },
  () => (
    <G
      stroke="currentColor"
      strokeWidth={3}
      strokeLinecap="round"
      strokeLinejoin="round"
      fill="none"
    >
      <Path d="M3 3c-1 78 16 146 76 181" strokeDasharray="7 9" />
      <Path d="M66 192l21-3-8-20" />
    </G>
  ),
);
