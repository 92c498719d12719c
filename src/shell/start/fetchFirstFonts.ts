import { Fonts } from "@/design/theme/fonts";

const { labelSans, serifHeadline, textSans } = Fonts.type;
const { regular, medium, semiBold, bold } = textSans;

/** The faces of the home page arrive while the app starts, so that its lines are laid out once. */
export function fetchFirstFonts(): void {
  // Not those that stand in for it.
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
