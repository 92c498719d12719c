import { StyleSheet } from "react-native";
import { StyledText } from "@/design/components/StyledText/StyledText";
import { useToday } from "@/design/hooks/useToday";
import { Metrics } from "@/design/metrics";
import { NewsTestIds } from "@/design/testIds/news";
import { FontClass } from "@/design/theme/FontClass";
import { cellTime } from "../../model/articleDates";
import { LinkedText } from "../SwipeTouchableWithoutFeedback/SwipeTouchableWithoutFeedback";
import { partId, useArticleCellContext } from "./ArticleCellContext";

type ArticleCellTimestampProps = { fontStyle?: FontClass; textColor?: string };

export function ArticleCellTimestamp({
  fontStyle = FontClass.UiDate,
  textColor,
}: ArticleCellTimestampProps) {
  const cell = useArticleCellContext();
  const today = useToday();
  if (!cell?.article) return null;
  return (
    <LinkedText>
      <StyledText
        fontClass={fontStyle}
        color={textColor}
        selectable={false}
        style={styles.text}
        testID={partId(cell, NewsTestIds.articleCell.timestamp)}
      >
        {cellTime(cell.article, today)}
      </StyledText>
    </LinkedText>
  );
}

const styles = StyleSheet.create({ text: { marginTop: Metrics.margins.xsmall } });
