import { StyleSheet, View } from "react-native";
import { AspectRatio, getImageUrl } from "@/core/config/images";
import { CachedImage } from "@/design/components/CachedImage/CachedImage";
import { Icon } from "@/design/components/Icon/Icon";
import { Colors } from "@/design/theme/colors";
import { Icons } from "@/design/theme/icons";
import { useTheme } from "@/design/theme/useTheme";
import { useArticleCellContext } from "./ArticleCellContext";

const SIZE = 62;

/** The portrait of an opinion article's author, with a quotation mark above it. */
export function ArticleCellAuthorImage({ isBig }: { isBig: boolean }) {
  const author = useArticleCellContext()?.article?.authors?.[0];
  const { bigQuoteIcon, quoteIcon } = useTheme().mainTheme.colors;
  if (!author) return null;
  return (
    <View style={styles.column}>
      <Icon
        name={Icons.Quotes}
        size={31}
        color={isBig ? bigQuoteIcon : quoteIcon}
        style={styles.quotes}
      />
      {author.image && (
        <View style={styles.portrait}>
          <CachedImage
            source={getImageUrl(author.image, AspectRatio._1_1, SIZE)}
            width={SIZE}
            height={SIZE}
            imageStyle={styles.round}
          />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  column: { alignItems: "flex-end", justifyContent: "space-between" },
  quotes: { marginBottom: 1 },
  round: { borderRadius: SIZE / 2 },
  portrait: {
    borderRadius: SIZE / 2,
    shadowColor: Colors.black,
    shadowOffset: { width: 0, height: 2 },
    shadowOpacity: 0.16,
    shadowRadius: 3,
  },
});
