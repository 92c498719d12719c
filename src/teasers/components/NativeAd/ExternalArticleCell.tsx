import { StyleSheet, View } from "react-native";
import { CachedImage } from "@/design/components/CachedImage/CachedImage";
import { StyledText } from "@/design/components/StyledText/StyledText";
import { Metrics } from "@/design/metrics";
import { i18n } from "@/design/texts/i18n";
import { FontClass } from "@/design/theme/FontClass";
import { type Link, Touchable } from "@/platform/views/touchable";
import { SponsoredContentLabel } from "../Label/SponsoredContentLabel";
import { unlessSwiped } from "../SwipeTouchableWithoutFeedback/isValidClickEvent";

const { baseMargin, margins, safeTabletWidth } = Metrics;
const PICTURE = safeTabletWidth / 5;
const MAX_TITLE_LINES = 4;

type ExternalArticleCellProps = Link & {
  title: string;
  image: string;
  isSponsored?: boolean;
  width: number;
};

/** A cell that links to an article on an external website. */
export const ExternalArticleCell = ({
  title,
  image,
  isSponsored,
  width,
  href,
  onPress,
}: ExternalArticleCellProps) => (
  <Touchable
    role="link"
    href={href}
    onPress={unlessSwiped(onPress)}
    style={[styles.cell, { width }]}
  >
    <CachedImage
      source={image}
      width={PICTURE}
      height={PICTURE}
      hidePlaceholderImage
      style={styles.picture}
    />
    <View style={styles.texts}>
      {isSponsored && (
        <SponsoredContentLabel
          labelText={i18n.t("general.connectBox.newsfeedTitle")}
          style={styles.label}
        />
      )}
      <StyledText
        fontClass={FontClass.ContentSponsordTitle}
        numberOfLines={MAX_TITLE_LINES}
        selectable={false}
      >
        {title}
      </StyledText>
    </View>
  </Touchable>
);

const styles = StyleSheet.create({
  cell: { maxWidth: "100%", flexDirection: "row", padding: baseMargin },
  picture: { borderRadius: 4 },
  texts: { flexShrink: 1, marginHorizontal: baseMargin },
  label: { marginBottom: margins.tiny },
});
