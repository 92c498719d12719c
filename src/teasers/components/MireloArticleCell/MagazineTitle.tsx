import type { StyleProp, TextStyle } from "react-native";
import { NewsTestIds } from "@/design/testIds/news";
import { partId, useArticleCellContext } from "../ArticleCellParts/ArticleCellContext";
import { type MagazineLook, MagazineText } from "./MagazineText";

type MagazineTitleProps = {
  look: MagazineLook;
  numberOfLines?: number;
  selectable?: boolean;
  style?: StyleProp<TextStyle>;
};

export function MagazineTitle({ selectable = false, ...rest }: MagazineTitleProps) {
  const cell = useArticleCellContext();
  if (!cell?.article) return null;
  return (
    <MagazineText
      {...rest}
      ellipsizeMode="tail"
      selectable={selectable}
      testID={partId(cell, NewsTestIds.articleCell.title)}
    >
      {cell.article.title}
    </MagazineText>
  );
}

export function MagazineDate({ selectable = true }: { selectable?: boolean }) {
  const cell = useArticleCellContext();
  return (
    <MagazineText look="date" selectable={selectable} style={{ marginTop: 8 }}>
      {cell?.article?.timestamp}
    </MagazineText>
  );
}
