import { StyleSheet } from "react-native";
import { StyledText } from "@/design/components/StyledText/StyledText";
import { Metrics } from "@/design/metrics";
import { NewsTestIds } from "@/design/testIds/news";
import { FontClass } from "@/design/theme/FontClass";
import { partId, useArticleCellContext } from "./ArticleCellContext";

type ArticleCellTimestampProps = { fontStyle?: FontClass; textColor?: string };

export function ArticleCellTimestamp({
  fontStyle = FontClass.UiDate,
  textColor,
}: ArticleCellTimestampProps) {
  const cell = useArticleCellContext();
  if (!cell?.article) return null;
  return (
    <StyledText
      fontClass={fontStyle}
      color={textColor}
      selectable={false}
      style={styles.text}
      testID={partId(cell, NewsTestIds.articleCell.timestamp)}
    >
      {cell.article.timestamp}
    </StyledText>
  );
}

const styles = StyleSheet.create({ text: { marginTop: Metrics.margins.xsmall } });
