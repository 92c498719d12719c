import { Defs, Ellipse, G, Mask, Path, Rect } from "@/platform/views/svg";
import { drawing } from "./drawing";

const CARD = { width: 70, height: 94, rx: 7 };
const CARDS = [
  { x: 22, y: 34, tilt: "rotate(-13 57 81)" },
  { x: 98, y: 32, tilt: "rotate(12 133 79)" },
  { x: 61, y: 14, tilt: undefined },
];
const CROSS = "M84 46l24 24m0-24l-24 24";

type Glass = { ring: string; rim: string; neck: string; joint: string; handle: string };

/** Renders the magnifying glass of the empty state illustration. */
const MagnifyingGlass = ({ ring, rim, neck, joint, handle }: Glass) => (
  <G fill="none" strokeLinecap="round">
    <Path d="M134 83a27 27 0 1 0 .01 0" stroke={ring} strokeWidth={8} />
    <Path d="M134 88a22 22 0 1 0 .01 0" stroke={rim} strokeWidth={2} />
    <Path d="M154 130l8 8" stroke={neck} strokeWidth={7} strokeLinecap="butt" />
    <Path d="M159 135l5 5" stroke={joint} strokeWidth={9} strokeLinecap="butt" />
    <Path d="M167 143l17 17" stroke={handle} strokeWidth={13} />
    <Path d="M117 106c2-6 6-10 12-12" stroke="#FFFFFF" strokeWidth={4} />
    <Path d="M168 141l11 11" stroke="#FFFFFF" strokeOpacity={0.5} strokeWidth={2} />
  </G>
);

export const emptyStateLight = drawing(
  { width: 200.3, height: 183, preserveAspectRatio: "xMidYMid meet" },
  (id) => (
    <>
      <Defs>
        {CARDS.map(({ x, y }) => (
          <Mask key={x} id={`${id}${x}`}>
            <Rect x={x} y={y} {...CARD} fill="#fff" />
          </Mask>
        ))}
      </Defs>
      <Ellipse cx={104} cy={172} rx={88} ry={7} fill="#B2B2B2" fillOpacity={0.2} />
      {CARDS.map(({ x, y, tilt }) => (
        <G key={x} transform={tilt}>
          <Rect x={x} y={y} {...CARD} fill="#fff" />
          <Rect
            x={x}
            y={y}
            {...CARD}
            mask={`url(#${id}${x})`}
            fill="none"
            stroke="#E6E6E6"
            strokeWidth={4}
            strokeDasharray="7 5"
          />
        </G>
      ))}
      <Path d={CROSS} stroke="#F2F2F2" strokeWidth={8} strokeLinecap="round" />
      <MagnifyingGlass
        ring="#E6E6E6"
        rim="#E6E6E6"
        neck="#E6E6E6"
        joint="#B2B2B2"
        handle="#B2B2B2"
      />
    </>
  ),
);

export const emptyStateDark = drawing({ width: 200.03, height: 169.349 }, () => (
  <>
    {CARDS.map(({ x, y, tilt }) => (
      <Rect
        key={x}
        x={x}
        y={y}
        {...CARD}
        transform={tilt}
        fill="#fff"
        stroke="#C9C9C9"
        strokeWidth={2}
      />
    ))}
    <Path d={CROSS} stroke="#E0E0E0" strokeWidth={8} strokeLinecap="round" />
    <MagnifyingGlass ring="#8D8D8D" rim="#E6E6E6" neck="#8D8D8D" joint="#2B2F30" handle="#383939" />
  </>
));
