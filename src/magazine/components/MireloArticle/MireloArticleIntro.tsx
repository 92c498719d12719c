import { StyleSheet, View } from "react-native";
import type { Article } from "@/content/model/article/Article";
import { MireloText } from "@/design/components/MireloText/MireloText";
import { getFormatMireloDate } from "@/design/formats/dates";
import { Metrics } from "@/design/metrics";
import { ArticleTestIds } from "@/design/testIds/article";
import { i18n } from "@/design/texts/i18n";
import { evenTitle } from "@/design/theme/evenLines";
import { fitTitle } from "@/design/theme/fitWords";
import { MireloFontClass } from "@/design/theme/MireloFontClass";
import { mireloTextStyles } from "@/design/theme/mireloTextStyles";
import { useTheme } from "@/design/theme/useTheme";

/** Shows a magazine article's title, intro, authors and publication date. */
export function MireloArticleIntro({ article }: { article: Article }) {
  const { mireloTheme } = useTheme();
  const { separator } = mireloTheme.colors;
  const { title, mobileIntro, authorsString, publishedOn } = article;
  const size = fitTitle(title, mireloTextStyles(mireloTheme).h2);
  return (
    <View style={[styles.box, { borderBottomColor: separator }]}>
      <MireloText
        fontClass={MireloFontClass.H2}
        role="heading"
        aria-level={1}
        style={[styles.line, evenTitle, size]}
        testID={ArticleTestIds.title}
      >
        {title}
      </MireloText>
      {mobileIntro && (
        <MireloText
          fontClass={MireloFontClass.Body2}
          style={[styles.line, evenTitle]}
          testID={ArticleTestIds.intro}
        >
          {mobileIntro}
        </MireloText>
      )}
      <View>
        {authorsString && authorsString.length > 0 && (
          <MireloText
            fontClass={MireloFontClass.Italic3}
            style={styles.line}
            testID={ArticleTestIds.author}
          >
            {`${i18n.t("mirelo.paragraphs.by")}\u00a0`}
            <MireloText fontClass={MireloFontClass.Caps4}>{authorsString.join(", ")}</MireloText>
          </MireloText>
        )}
        {publishedOn && (
          <MireloText
            fontClass={MireloFontClass.Date}
            style={styles.line}
            testID={ArticleTestIds.timestamp}
          >
            {getFormatMireloDate(publishedOn)}
          </MireloText>
        )}
      </View>
    </View>
  );
}

const { base, doubleBase } = Metrics.margins;

const styles = StyleSheet.create({
  box: {
    width: "100%",
    maxWidth: Metrics.safeTabletWidth - 2 * Metrics.phoneContentMargin,
    alignSelf: "center",
    gap: base,
    marginBottom: doubleBase,
    paddingBottom: doubleBase,
    borderBottomWidth: 6,
  },
  line: { textAlign: "center" },
});
