import { Fonts } from "@/design/theme/fonts";

const { labelSans, serifHeadline, textSans } = Fonts.type;
const { regular, medium, semiBold, bold } = textSans;

/** Loads the home page's fonts during start-up, so that its text is laid out only once. */
export function fetchFirstFonts(): void {
  // Only the first font of each font stack is preloaded, not its fallback fonts.
  for (const face of [
    "icomoon",
    serifHeadline.bold,
    labelSans.bold,
    regular,
    medium,
    semiBold,
    bold,
  ])
    document.fonts?.load(`16px ${face.split(",")[0]}`).catch(() => undefined);
}
