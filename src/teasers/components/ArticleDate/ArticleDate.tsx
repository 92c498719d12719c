import { StyleSheet, View } from "react-native";
import type { ArticleTimes } from "@/content/model/article/Article";
import { Icon } from "@/design/components/Icon/Icon";
import { StyledText } from "@/design/components/StyledText/StyledText";
import { useToday } from "@/design/hooks/useToday";
import { Metrics } from "@/design/metrics";
import { ArticleTestIds } from "@/design/testIds/article";
import { Colors } from "@/design/theme/colors";
import { FontClass } from "@/design/theme/FontClass";
import { Fonts } from "@/design/theme/fonts";
import { Icons } from "@/design/theme/icons";
import { scaleText } from "@/design/theme/scaleText";
import { articleDates } from "../../model/articleDates";

const LINE_HEIGHT = 14;

/** The row with an article's creation and update times. */
export function ArticleDate({ createdOn, updatedOn }: ArticleTimes) {
  const { created, updated } = articleDates({ createdOn, updatedOn }, useToday());
  return (
    <View style={styles.row}>
      <Icon
        name={Icons.Clock}
        size={LINE_HEIGHT}
        color={Colors.gray_02}
        style={scaleText({ lineHeight: LINE_HEIGHT })}
      />
      <StyledText
        fontClass={FontClass.UiCell4}
        style={styles.text}
        testID={ArticleTestIds.timestamp}
      >
        {created}
        {updated !== "" && " |"}
        {updated !== "" && <StyledText fontClass={FontClass.UiCell5}>{` ${updated}`}</StyledText>}
      </StyledText>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: "row", marginBottom: Metrics.baseMargin },
  text: {
    flexShrink: 1,
    marginHorizontal: Metrics.margins.xsmall,
    fontFamily: Fonts.type.textSans.bold,
  },
});
