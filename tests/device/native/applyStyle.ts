import type { Node as YogaNode } from "yoga-layout";
import { host } from "../host";
import type { Props } from "../views";
import { report } from "./process";

const { Align, Display, Edge, FlexDirection, Gutter, Justify, Overflow, PositionType, Wrap } =
  host.yoga;

/** Maps a style's value (undefined when removed) to the Yoga method and arguments that set it. */
type Setter = (value: unknown) => [method: string, ...values: unknown[]];

const pascal = (text: string) =>
  text.replace(/(?:^|-)(\w)/g, (_all, letter: string) => letter.toUpperCase());

const choice =
  (method: string, choices: object, usual: string): Setter =>
  (value = usual) => {
    const chosen = Reflect.get(choices, pascal(String(value)));
    if (chosen === undefined) throw new Error("Yoga has no such value");
    return [method, chosen];
  };

const SETTERS: Record<string, Setter> = {
  flexDirection: choice("setFlexDirection", FlexDirection, "column"),
  justifyContent: choice("setJustifyContent", Justify, "flex-start"),
  alignItems: choice("setAlignItems", Align, "stretch"),
  alignSelf: choice("setAlignSelf", Align, "auto"),
  alignContent: choice("setAlignContent", Align, "flex-start"),
  flexWrap: choice("setFlexWrap", { ...Wrap, Nowrap: Wrap.NoWrap }, "nowrap"),
  position: choice("setPositionType", PositionType, "relative"),
  overflow: choice("setOverflow", Overflow, "visible"),
  display: choice("setDisplay", Display, "flex"),
  gap: (value) => ["setGap", Gutter.All, value],
  rowGap: (value) => ["setGap", Gutter.Row, value],
  columnGap: (value) => ["setGap", Gutter.Column, value],
  inset: (value) => ["setPosition", Edge.All, value],
};
for (const name of ["width", "height", "flexBasis"])
  SETTERS[name] = (value = "auto") => [`set${pascal(name)}`, value];
for (const name of "flex flexGrow flexShrink aspectRatio minWidth minHeight maxWidth maxHeight".split(
  " ",
))
  SETTERS[name] = (value = Number.NaN) => [`set${pascal(name)}`, value];

const SIDES = ["Top", "Bottom", "Left", "Right", "Start", "End"] as const;
for (const side of SIDES)
  SETTERS[side.toLowerCase()] = (value) => ["setPosition", Edge[side], value];
for (const side of [...SIDES, "Horizontal", "Vertical", ""] as const) {
  const edge = Edge[side || "All"];
  SETTERS[`margin${side}`] = (value) => ["setMargin", edge, value];
  SETTERS[`padding${side}`] = (value) => ["setPadding", edge, value];
  SETTERS[`border${side}Width`] = (value = Number.NaN) => ["setBorder", edge, value];
}

/** Applies a view's changed layout styles to its node in Yoga, React Native's layout engine. */
export function applyStyle(yoga: YogaNode, props: Props, before: Props) {
  for (const name of Object.keys({ ...before, ...props })) {
    if (!SETTERS[name] || props[name] === before[name]) continue;
    try {
      const [method, ...values] = SETTERS[name](props[name]);
      Reflect.apply(Reflect.get(yoga, method), yoga, values);
    } catch {
      report(`Devices don't know the style ${name}: ${props[name]}`);
    }
  }
}
