import { Text, type TextProps, type TextStyle } from "react-native";
import { cutText } from "@/design/theme/cutText";
import { Fonts } from "@/design/theme/fonts";
import type { MagazineColors } from "@/design/theme/mireloColors";
import { scaleText } from "@/design/theme/scaleText";
import { useTheme } from "@/design/theme/useTheme";

const { magazineDisplay, magazineSans } = Fonts.type;

type Look = [
  fontFamily: string,
  fontSize: number,
  lineHeight: number,
  keyof MagazineColors["text"],
];

/** The classes of the magazine's type that its cells are set in. */
const looks = {
  s4: [magazineDisplay.boldCondensed, 40, 38, "s"],
  h4: [magazineSans.bold, 22, 24, "h"],
  h5: [magazineSans.bold, 18, 22, "h"],
  h5_NewsFeed: [magazineSans.bold, 17, 17, "h"],
  sh5: [magazineDisplay.mediumCondensed, 26, 26, "sh"],
  letter: [magazineDisplay.regular, 34, 34, "miniTitle"],
  body3: [magazineSans.light, 18, 24, "body"],
  date: [magazineSans.light, 14, 18, "date"],
} satisfies Record<string, Look>;

export type MagazineLook = keyof typeof looks;

export const isMagazineLook = (name?: string): name is MagazineLook =>
  name !== undefined && Object.hasOwn(looks, name);

export function MagazineText({ look, style, ...rest }: TextProps & { look: MagazineLook }) {
  const { text } = useTheme().mireloTheme.colors;
  const [fontFamily, fontSize, lineHeight, color] = looks[look];
  const face: TextStyle = { fontFamily, fontSize, lineHeight, color: text[color as "h"] };
  return <Text {...rest} style={scaleText([cutText(rest.numberOfLines), face, style])} />;
}
