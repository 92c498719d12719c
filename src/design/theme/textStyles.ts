import { StyleSheet, type TextStyle } from "react-native";
import type { BrandColors } from "./colorSets";
import { Colors } from "./colors";
import type { FontClass } from "./FontClass";
import { Fonts } from "./fonts";

type TextStyles = Readonly<Record<`${FontClass}` | "contentH0Weekend", TextStyle>>;

const { labelSans, textSans, compactSans, serifHeadline, serifText } = Fonts.type;

type Measures = [fontSize: number, lineHeight?: number, letterSpacing?: number];

/** Builds a text style. Undefined values are omitted, so that the platform's defaults apply. */
export function face(fontFamily: string, measures: Measures, color?: string): TextStyle {
  const [fontSize, lineHeight, letterSpacing] = measures;
  return {
    fontFamily,
    fontSize,
    ...(lineHeight !== undefined && { lineHeight }),
    ...(letterSpacing !== undefined && { letterSpacing }),
    ...(color !== undefined && { color }),
  };
}

function createTextStyles(colors: BrandColors): TextStyles {
  const { text } = colors;
  return StyleSheet.create({
    contentH0: face(serifHeadline.bold, [36, 36, 0], Colors.white),
    contentH0Weekend: face(serifHeadline.bold, [36, 36, 0], text.contentH1),
    contentH1: face(serifHeadline.bold, [29, 29], text.contentH1),
    contentH2: face(serifHeadline.bold, [26, 26, -0.28], text.contentH2),
    contentH3: face(serifHeadline.bold, [20, 22, -0.21], text.contentH3),
    contentH4: face(serifHeadline.bold, [18, 20, -0.19], text.contentH4),
    contentH5: face(serifHeadline.bold, [16, 18, -0.17], text.contentH5),
    contentArticleDetailSubtitle: face(
      serifHeadline.bold,
      [20, 22],
      text.contentArticleDetailSubtitle,
    ),
    contentArticleDetailBody: face(serifText.regular, [18, 27], text.contentArticleDetailBody),
    contentPhotoCaption: face(textSans.regular, [12], text.contentPhotoCaption),
    contentWeekendArticleHeaderText: face(
      serifText.regular,
      [20, 24, -0.21],
      text.contentWeekendArticleHeaderText,
    ),
    contentBodyDefault: face(textSans.regular, [16, 20, 0.15], text.contentBodyDefault),
    contentBodySmall: face(textSans.regular, [12, 16, 0.11], text.contentBodySmall),
    contentTitleBody: face(textSans.regular, [14, 16, 0.13], text.contentTitleBody),
    contentInsetTitle: face(textSans.bold, [20, 20, 0.19], text.contentInsetTitle),
    contentInsetSubtitle: face(textSans.regular, [18, 20, 0.17], text.contentInsetSubtitle),
    contentInsetBody: face(textSans.regular, [16, 20, 0.15], text.contentInsetBody),
    contentSponsordTitle: face(textSans.bold, [16, 18, 0.15], text.contentSponsordTitle),
    contentPodcastTitle2: face(textSans.semiBold, [16, 20, -0.4], text.contentPodcastTitle2),
    contentPodcastTitle: face(textSans.bold, [24, 24, 0.23], text.contentPodcastTitle),
    contentInsetLink: face(textSans.regular, [14, 20, 0.13], text.contentInsetLink),
    uiH1White: face(textSans.bold, [24, 26, 0.31], Colors.white),
    uiH0: face(textSans.thin, [102, 90, 0], text.uiH0),
    uiH1: face(textSans.bold, [24, 26, 0.31], text.uiH1),
    uiH1b: face(textSans.regular, [24, 26, 0.23], text.uiH1),
    uiH2: face(textSans.bold, [18, 20, 0.17], text.uiH2),
    uiH3: face(textSans.regular, [18, 20, 0.17], text.uiH3),
    uiBody1: face(textSans.regular, [16, 20, 0.15], text.uiBody1),
    uiBody2: face(textSans.regular, [14, 18, 0.18], text.uiBody2),
    uiBody2b: face(textSans.semiBold, [14, 16, 0.18], text.uiBody2b),
    uiBody3: face(textSans.regular, [12, 14, 0.15], text.uiBody3),
    uiInput: face(textSans.regular, [18, 22, 0.23], text.uiInput),
    uiCell1: face(textSans.bold, [16, 18, 0.15], text.uiCell1),
    uiCell1b: face(textSans.regular, [16, 18, 0.15], text.uiCell1b),
    uiCell2: face(textSans.bold, [14, 16, 0.13], text.uiCell2),
    uiCell2b: face(textSans.medium, [14, 16, 0], colors.primary),
    uiCell3: face(textSans.regular, [12, 16, 0.09], text.uiCell3),
    uiCell4: face(textSans.regular, [12, 14, 0.15], text.uiCell4),
    uiCell5: face(textSans.bold, [12, 14, 0.15], colors.primaryLight),
    uiCell3Primary: face(textSans.regular, [12, 16, 0.09], colors.primaryLight),
    uiTopNavMobile: { ...face(textSans.bold, [14, 16, 0.13]), textTransform: "uppercase" },
    uiTopNavTablet: { ...face(textSans.bold, [16, 22, 0.15]), textTransform: "uppercase" },
    uiBottomNav: { ...face(textSans.bold, [8, undefined, 0.1]), textTransform: "uppercase" },
    uiButton: {
      ...face(textSans.bold, [16, 18, 0.15], text.uiButton),
      textTransform: "uppercase",
    },
    uiToast: face(textSans.regular, [14, undefined, 0.18], text.uiToast),
    uiLabel1: face(textSans.bold, [14, 16, 0.18], text.uiLabel1),
    uiLabel2: face(textSans.bold, [12, 16, 0.15], text.uiLabel2),
    uiLabel3: face(textSans.bold, [10, 12, 0.13], text.uiLabel3),
    uiLabel3White: face(textSans.bold, [10, 12, 0.13], text.uiLabel3White),
    uiLabel4: face(textSans.semiBold, [10, 12, 0.13], text.uiLabel4),
    uiDate: face(textSans.regular, [10, 12], text.uiDate),
    uiValueHuge: face(textSans.bold, [44, 44, -0.21], text.uiValueHuge),
    uiValueLarge: face(textSans.bold, [20, 22, -0.21], text.uiValueLarge),
    uiValueMedium: face(textSans.bold, [16, 18, -0.15], text.uiValueMedium),
    uiValueSmall: face(textSans.bold, [14, 16, -0.15], text.uiValueSmall),
    uiStock: face(textSans.bold, [10, 12, 0.1]),
    uiStock2: face(textSans.bold, [12, 14, 0.15]),
    uiPercent: face(textSans.bold, [14, 14, 0.18]),
    uiFullpageDescription: face(textSans.regular, [16, 20], text.uiFullpageDescription),
    uiFullpageDetail: face(textSans.bold, [10, undefined, 0.13], text.uiFullpageDetail),
    segment24Bold: face(labelSans.bold, [24, undefined, 0.24], colors.primaryBackgroundToWhite),
    segment18Bold: face(labelSans.bold, [18, undefined, 0.18], colors.primaryBackgroundToWhite),
    segment12Bold: face(labelSans.bold, [12, undefined, 0.12], colors.primaryBackgroundToWhite),
    labelSemibold10: face(textSans.semiBold, [10, 11, 0.2], colors.textPrimary),
    header01: face(serifHeadline.bold, [29]),
    headerBold18: face(textSans.bold, [18]),
    bodyRegular16: face(textSans.regular, [16, 20]),
    bodyRegular14: face(textSans.regular, [14, 18]),
    bodyRegular12: face(textSans.regular, [12, 12]),
    bodyRegular10: face(textSans.regular, [10, 14]),
    bodyMedium14: face(textSans.medium, [14, 18]),
    labelBold12: { ...face(textSans.bold, [12, 13]), textTransform: "uppercase" },
    segment14Bold: face(textSans.bold, [14, 18]),
    serif20Regular: face(serifText.regular, [20, 22], colors.textInvestorPrimary),
    sans10SemiboldCaps: face(textSans.semiBold, [10, 11, 0.2]),
    segment8Bold: face(textSans.bold, [8, 11, 0.16]),
    sans2Regular12: face(compactSans.regular, [12]),
    sans12Regular: face(textSans.regular, [12, 14]),
  });
}

/** Returns a function that builds one style sheet per colour set on first use and caches it. */
export function sheetOfTheme<ColorSet extends object, Sheet>(create: (colors: ColorSet) => Sheet) {
  const sheets = new WeakMap<ColorSet, Sheet>();
  return ({ colors }: { colors: ColorSet }): Sheet => {
    let sheet = sheets.get(colors);
    if (!sheet) {
      sheet = create(colors);
      sheets.set(colors, sheet);
    }
    return sheet;
  };
}

/** Returns the styles of all text classes for a theme. */
export const crvTextStyles = sheetOfTheme(createTextStyles);
