import type { ReactNode } from "react";
import type { StyleProp, TextStyle } from "react-native";
import { StyledText } from "@/design/components/StyledText/StyledText";
import { NewsTestIds } from "@/design/testIds/news";
import { Colors } from "@/design/theme/colors";
import { FontClass } from "@/design/theme/FontClass";
import { LinkedText } from "../SwipeTouchableWithoutFeedback/SwipeTouchableWithoutFeedback";
import { partId, useArticleCellContext } from "./ArticleCellContext";

type ArticleCellTitleProps = {
  fontClass?: FontClass;
  /** Whether the article teaser's title is on a dark background. */
  isDark?: boolean;
  numberOfLines?: number;
  /** An element that is rendered inline after the article teaser's title. */
  end?: ReactNode;
  style?: StyleProp<TextStyle>;
};

export function ArticleCellTitle({
  fontClass = FontClass.ContentH3,
  isDark = false,
  numberOfLines = 4,
  end,
  style,
}: ArticleCellTitleProps) {
  const cell = useArticleCellContext();
  if (!cell?.article) return null;
  return (
    <LinkedText role="link">
      <StyledText
        fontClass={fontClass}
        color={isDark ? Colors.white : undefined}
        numberOfLines={numberOfLines}
        ellipsizeMode="tail"
        selectable={false}
        style={style}
        testID={partId(cell, NewsTestIds.articleCell.title)}
      >
        {cell.article.mobileTitle || cell.article.title}
        {end}
      </StyledText>
    </LinkedText>
  );
}
