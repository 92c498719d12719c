import { StyleSheet, View } from "react-native";
import type { Author } from "@/content/model/article/Article";
import { getTranslation } from "@/content/model/getTranslation";
import { StyledText } from "@/design/components/StyledText/StyledText";
import { isTablet } from "@/design/device";
import type { Drawing } from "@/design/illustrations/drawing";
import { Metrics } from "@/design/metrics";
import { readableColumn } from "@/design/readableColumn";
import { FontClass } from "@/design/theme/FontClass";
import { useTheme } from "@/design/theme/useTheme";
import { AUTHOR_IMAGE_SIZE, WeekendAuthorImage } from "./WeekendAuthorImage";

/** How far down a tablet's wave is filled all along. */
const FILLED = 72;

/** Who wrote a long read, on the wave below its first words. */
export function WeekendAuthor({ author, Wave }: { author: Author; Wave: Drawing }) {
  const { colors } = useTheme().mainTheme;
  const { firstName = "", lastName = "", image } = author;
  // On a tablet the light words need the wave's ground behind them, however many they are.
  const ground = isTablet() && { backgroundColor: colors.background };
  return (
    <View style={styles.box}>
      {!isTablet() && <Wave width="100%" style={styles.wave} />}
      <View style={[styles.ground, ground]}>
        <View style={styles.row}>
          <View style={styles.photo}>{image && <WeekendAuthorImage image={image} />}</View>
          <View style={styles.texts}>
            <StyledText
              fontClass={FontClass.UiCell1}
              color={isTablet() ? colors.weekendAuthorNameTablet : colors.weekendAuthorName}
              numberOfLines={2}
            >
              {`${firstName} ${lastName}`}
            </StyledText>
            {author.function && (
              <StyledText
                fontClass={FontClass.UiBody3}
                color={
                  isTablet() ? colors.weekendAuthorFunctionTablet : colors.weekendAuthorFunction
                }
                numberOfLines={3}
                style={styles.role}
              >
                {getTranslation(author.function)}
              </StyledText>
            )}
          </View>
        </View>
      </View>
      {isTablet() && <Wave width="100%" style={styles.tabletWave} />}
    </View>
  );
}

const { base, large, tiny, xsmall, xxlarge } = Metrics.margins;

const styles = StyleSheet.create({
  box: isTablet()
    ? { minHeight: 285 }
    : { marginTop: -xsmall, minHeight: 291, paddingBottom: xxlarge + base },
  wave: { position: "absolute", top: xsmall, left: 0 },
  tabletWave: { marginTop: -FILLED },
  ground: isTablet()
    ? { zIndex: 1, minHeight: FILLED, paddingTop: large, paddingBottom: xsmall }
    : {},
  row: {
    ...readableColumn,
    flexDirection: isTablet() ? "row" : "row-reverse",
    justifyContent: isTablet() ? "flex-start" : "space-between",
    alignItems: "flex-start",
    paddingHorizontal: Metrics.phoneContentMargin,
  },
  photo: {
    width: AUTHOR_IMAGE_SIZE,
    // On a tablet half of it hangs out of the words' ground.
    height: isTablet() ? 0 : AUTHOR_IMAGE_SIZE,
    top: isTablet() ? base : -base,
    [isTablet() ? "marginRight" : "marginLeft"]: base,
  },
  // On a phone below the wave's edge, which falls from the left to the right.
  texts: { flexShrink: 1, marginTop: isTablet() ? xsmall : 126 },
  role: { marginTop: tiny },
});
