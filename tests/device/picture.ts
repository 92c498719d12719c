import { writeFileSync } from "node:fs";
import { join } from "node:path";
import { pathToFileURL } from "node:url";
import { FONT_FILES, fontOf, SYSTEM_FONT } from "./fonts";
import { host } from "./host";
import type { Phone } from "./phone";
import { layOutText, metricsOf, SOFT_HYPHEN } from "./text";
import {
  descendantsOf,
  isInput,
  isModal,
  isScroller,
  isText,
  offsetOf,
  type Point,
  shownChildrenOf,
  type View,
} from "./views";

const SIDES = ["Top", "Right", "Bottom", "Left"] as const;

/** Views that only native code can render appear as plain boxes in the screenshot. */
const PLACEHOLDERS: [name: RegExp, css: string][] = [
  [/ExpoImage/, "background:#9ab"],
  [/RCTImageView|RNSVGSvgView/, "background:#cba6"],
  [/WebView|VideoView/, "background:#fd8"],
  [/Switch$/, "background:#4a4;border-radius:16px"],
];

/** Converts a React Native colour, which is an ARGB number, to a CSS colour. */
function colour(value: unknown): string {
  if (typeof value !== "number") return "transparent";
  const hex = (value >>> 0).toString(16).padStart(8, "0");
  return `#${hex.slice(2)}${hex.slice(0, 2)}`;
}

const transformOf = (steps: object[]) =>
  steps
    .flatMap(Object.entries)
    .map(([kind, value]) => {
      const unit = kind.startsWith("translate") && typeof value === "number" ? "px" : "";
      return `${kind}(${value}${unit})`;
    })
    .join(" ");

/** Draws a text line by line, as the layout broke it, each letter where the system places it. */
function drawText({ node, yoga, layout, props }: View, fontScale: number): string {
  const [top, right, , left] = SIDES.map((side) => yoga!.getComputedPadding(host.yoga.Edge[side]));
  const room = layout.width - left - right;
  const { lines, lineHeight, isCutOff } = layOutText(node!, room, fontScale);
  const align = props.textAlign ?? "left";
  return lines
    .map(({ spans }, index) => {
      const runs = spans.map(({ style, text, inline }, run) => {
        const { fontSize, baseline } = metricsOf(style, fontScale);
        const { ascent, descent, unitsPerEm } = fontOf(style.fontFamily);
        // The browser centres the letters in their line, and this moves them to their place.
        const centred = (lineHeight + ((ascent + descent) * fontSize) / unitsPerEm) / 2;
        const font = `${fontSize}px/${lineHeight}px '${style.fontFamily ?? SYSTEM_FONT}','${SYSTEM_FONT}'`;
        const css = `position:relative;top:${baseline - centred}px;font:${font};letter-spacing:${style.letterSpacing ?? 0}px;color:${colour(style.color ?? 0xff000000)}`;
        const isLast = run === spans.length - 1;
        const escaped = text
          .replace(SOFT_HYPHEN, isLast ? "-" : "")
          .replaceAll("&", "&amp;")
          .replaceAll("<", "&lt;");
        return `<span style="${css}">${inline ? "▢" : escaped}</span>`;
      });
      if (isCutOff && index === lines.length - 1) runs.push(runs.at(-1)!.replace(/>.*</s, ">…<"));
      const place = `left:${left}px;width:${room}px;top:${top + index * lineHeight}px;height:${lineHeight}px`;
      return `<div style="${place};font-size:0;white-space:pre;text-align:${align}">${runs.join("")}</div>`;
    })
    .join("");
}

function draw(view: View, fontScale: number, shift: Point): string {
  const { name, props, layout } = view;
  const hasText = isText(view) || isInput(view);
  const css = [
    `left:${layout.x - shift.x}px;top:${layout.y - shift.y}px`,
    `width:${layout.width}px;height:${layout.height}px`,
    `background:${colour(props.backgroundColor)};border-radius:${props.borderRadius ?? 0}px`,
    `z-index:${props.zIndex ?? 0};opacity:${props.opacity ?? 1}`,
    (props.overflow === "hidden" || isScroller(view) || hasText) && "overflow:hidden",
    Array.isArray(props.transform) && `transform:${transformOf(props.transform)}`,
    Array.isArray(props.colors) &&
      name.includes("Gradient") &&
      `background:linear-gradient(${props.colors.map(colour)})`,
    PLACEHOLDERS.find(([pattern]) => pattern.test(name))?.[1],
  ];
  const borders = SIDES.map((side) => {
    const width = props[`border${side}Width`] ?? props.borderWidth ?? 0;
    return `border-${side}:${width}px solid ${colour(props[`border${side}Color`] ?? props.borderColor)}`;
  });
  const content = hasText
    ? [drawText(view, fontScale)]
    : shownChildrenOf(view)
        .filter((child) => !isModal(child))
        .map((child) => draw(child, fontScale, offsetOf(view)));
  const frame = `<div style="inset:0;border-radius:inherit;${borders.join(";")}"></div>`;
  return `<div style="${css.filter(Boolean).join(";")}">${frame}${content.join("")}</div>`;
}

/**
 * Writes a PNG of the simulated device's screen, using the layout that Yoga computed. Dashed lines
 * mark the edges of the system bars.
 */
export async function writePicture(root: View, { window, insets, folder }: Phone, path: string) {
  const windows = [root, ...descendantsOf(root).filter(isModal)];
  const faces = [...FONT_FILES].map(
    ([family, file]) => `@font-face{font-family:"${family}";src:url("${pathToFileURL(file)}")}`,
  );
  const file = join(folder, "picture.html");
  writeFileSync(
    file,
    `<!doctype html><meta charset="utf-8">
    <style>${faces.join("")} div{position:absolute;box-sizing:border-box;}</style>
    ${windows.map((view) => draw(view, window.fontScale, view.layout)).join("")}
    <div style="position:fixed;inset:${insets.top}px 0 ${insets.bottom}px;border:dashed #f0f;border-width:1px 0"></div>`,
  );
  await host.screenshot(String(pathToFileURL(file)), window.width, window.height, path);
}
