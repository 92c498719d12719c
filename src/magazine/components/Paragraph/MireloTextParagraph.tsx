import { type StyleProp, StyleSheet, Text, type TextStyle } from "react-native";
import { useFollowLink } from "@/article/useFollowLink";
import { MireloText } from "@/design/components/MireloText/MireloText";
import { Metrics } from "@/design/metrics";
import { Fonts } from "@/design/theme/fonts";
import { MireloFontClass } from "@/design/theme/MireloFontClass";
import { mireloTextStyles } from "@/design/theme/mireloTextStyles";
import { useTheme } from "@/design/theme/useTheme";
import { HtmlRenderer } from "@/teasers/components/HtmlRenderer/HtmlRenderer";
import { MireloFrame } from "./MireloFrame";

const { magazineQuote, magazineSans } = Fonts.type;

/** Bold and italic text use their own font files, because synthesized styles look poor. */
const bold: TextStyle = { fontFamily: magazineSans.bold, fontWeight: "normal" };
const italic: TextStyle = {
  fontFamily: magazineQuote.italic,
  fontSize: 18,
  fontStyle: "normal",
};
const tagStyles = { b: bold, strong: bold, i: italic, em: italic };

const BoldBullet = ({ style }: { style: StyleProp<TextStyle> }) => (
  <Text style={[style, bold]}>•</Text>
);

/**
 * Removes the non-breaking spaces around stock ticker links in an article's HTML, because the
 * magazine renders tickers as plain links.
 */
const tidyTickers = (html: string): string =>
  html
    .replace(/ ?&nbsp;(<span class=\w+>)&nbsp;(<a [^>]*>)&nbsp;/g, " $1$2")
    .replace(/&nbsp;(<\/a>)&nbsp;(<\/span>)(?: (?=\s*[,.;:!?)]))?/g, "$1$2");

type MireloTextParagraphProps = {
  content: string;
  isHeaderType: boolean;
  /** The URN of the open article, which is used to track link clicks. */
  urn?: string;
};

/** A text or heading paragraph of a magazine article. */
export function MireloTextParagraph({ content, isHeaderType, urn }: MireloTextParagraphProps) {
  const { caps2, body3 } = mireloTextStyles(useTheme().mireloTheme);
  const followLink = useFollowLink(urn);
  if (isHeaderType) {
    return (
      <MireloFrame style={styles.heading}>
        {content.includes("<") ? (
          <HtmlRenderer
            headingLevel={2}
            html={content}
            baseFontStyle={caps2}
            tagStyles={{ ...tagStyles, a: { textDecorationLine: "none" } }}
            onLinkPress={followLink}
            selectable
          />
        ) : (
          <MireloText role="heading" aria-level={2} fontClass={MireloFontClass.Caps2}>
            {content}
          </MireloText>
        )}
      </MireloFrame>
    );
  }
  return (
    <MireloFrame>
      <HtmlRenderer
        html={tidyTickers(content)}
        baseFontStyle={body3}
        tagStyles={tagStyles}
        listsPrefixesRenderers={{ ul: BoldBullet }}
        onLinkPress={followLink}
        selectable
      />
    </MireloFrame>
  );
}

const { base, xsmall } = Metrics.margins;

const styles = StyleSheet.create({ heading: { marginTop: base, marginBottom: xsmall } });
