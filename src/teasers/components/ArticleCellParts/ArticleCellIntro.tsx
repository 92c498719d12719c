import { StyleSheet } from "react-native";
import { StyledText } from "@/design/components/StyledText/StyledText";
import { Metrics } from "@/design/metrics";
import { NewsTestIds } from "@/design/testIds/news";
import { FontClass } from "@/design/theme/FontClass";
import { LinkedText } from "../SwipeTouchableWithoutFeedback/SwipeTouchableWithoutFeedback";
import { partId, useArticleCellContext } from "./ArticleCellContext";

export function ArticleCellIntro({ textColor }: { textColor?: string }) {
  const cell = useArticleCellContext();
  if (!cell?.article) return null;
  const { preview, mobileIntro, intro } = cell.article;
  const text = preview || mobileIntro || intro;
  if (!text) return null;
  return (
    <LinkedText>
      <StyledText
        fontClass={FontClass.ContentBodyDefault}
        color={textColor}
        numberOfLines={3}
        ellipsizeMode="tail"
        selectable={false}
        style={styles.text}
        testID={partId(cell, NewsTestIds.articleCell.intro)}
      >
        {text}
      </StyledText>
    </LinkedText>
  );
}

const styles = StyleSheet.create({ text: { marginTop: Metrics.margins.xsmall } });
