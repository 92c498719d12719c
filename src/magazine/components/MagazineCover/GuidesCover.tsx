import { type StyleProp, StyleSheet, type ViewStyle } from "react-native";
import { MireloText } from "@/design/components/MireloText/MireloText";
import { Metrics } from "@/design/metrics";
import { i18n } from "@/design/texts/i18n";
import { fitWords, LetterWidth } from "@/design/theme/fitWords";
import { MireloFontClass } from "@/design/theme/MireloFontClass";
import { mireloColors } from "@/design/theme/mireloColors";
import { mireloTextStyles } from "@/design/theme/mireloTextStyles";
import { useTheme } from "@/design/theme/useTheme";
import { MagazineCover } from "./MagazineCover";

type GuidesCoverProps = {
  /**
   * True if the cover is the heading of the food and travel guides page, false if it links there.
   */
  isHeading?: boolean;
  style?: StyleProp<ViewStyle>;
};

/** Shows the title and description of the food and travel guides over their cover image. */
export function GuidesCover({ isHeading = false, style }: GuidesCoverProps) {
  const { mireloTheme } = useTheme();
  const title = i18n.t("mirelo.overview.links.guides.title");
  const size = fitWords(title, mireloTextStyles(mireloTheme).s3, ROOM, LetterWidth.condensed);
  return (
    <MagazineCover picture={mireloTheme.images.guides} style={style}>
      <MireloText
        {...(isHeading && { role: "heading", "aria-level": 1 })}
        fontClass={MireloFontClass.S3}
        selectable={isHeading}
        style={[styles.text, size]}
      >
        {title}
      </MireloText>
      <MireloText
        fontClass={MireloFontClass.MiniTitle3}
        selectable={isHeading}
        style={[styles.text, styles.capitals]}
      >
        {i18n.t("mirelo.overview.links.guides.description")}
      </MireloText>
    </MagazineCover>
  );
}

const { base, large } = Metrics.margins;
/** The width of the title between the margins and the padding of the cover on the home page. */
const ROOM = Metrics.screenWidth - 2 * (base + large);

const styles = StyleSheet.create({
  text: { color: mireloColors.white, textAlign: "center" },
  capitals: { textTransform: "uppercase" },
});
