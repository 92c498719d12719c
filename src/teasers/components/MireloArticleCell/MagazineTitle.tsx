import type { StyleProp, TextStyle } from "react-native";
import { MireloText } from "@/design/components/MireloText/MireloText";
import { useToday } from "@/design/hooks/useToday";
import { NewsTestIds } from "@/design/testIds/news";
import { evenTitle } from "@/design/theme/evenLines";
import { MireloFontClass } from "@/design/theme/MireloFontClass";
import { cellTime } from "../../model/articleDates";
import { partId, useArticleCellContext } from "../ArticleCellParts/ArticleCellContext";
import { LinkedText } from "../SwipeTouchableWithoutFeedback/SwipeTouchableWithoutFeedback";

type MagazineTitleProps = {
  fontClass: MireloFontClass;
  numberOfLines?: number;
  selectable?: boolean;
  style?: StyleProp<TextStyle>;
};

export function MagazineTitle({ selectable = false, style, ...rest }: MagazineTitleProps) {
  const cell = useArticleCellContext();
  if (!cell?.article) return null;
  return (
    <LinkedText role="link">
      <MireloText
        {...rest}
        ellipsizeMode="tail"
        selectable={selectable}
        style={[evenTitle, style]}
        testID={partId(cell, NewsTestIds.articleCell.title)}
      >
        {cell.article.title}
      </MireloText>
    </LinkedText>
  );
}

export function MagazineDate({ selectable = true }: { selectable?: boolean }) {
  const cell = useArticleCellContext();
  const today = useToday();
  return (
    <LinkedText>
      <MireloText fontClass={MireloFontClass.Date} selectable={selectable} style={{ marginTop: 8 }}>
        {cell?.article && cellTime(cell.article, today)}
      </MireloText>
    </LinkedText>
  );
}
