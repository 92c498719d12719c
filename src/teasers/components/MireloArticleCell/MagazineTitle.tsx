import type { StyleProp, TextStyle } from "react-native";
import { MireloText } from "@/design/components/MireloText/MireloText";
import { useToday } from "@/design/hooks/useToday";
import { NewsTestIds } from "@/design/testIds/news";
import { evenTitle } from "@/design/theme/evenLines";
import { MireloFontClass } from "@/design/theme/MireloFontClass";
import { mireloTextStyles } from "@/design/theme/mireloTextStyles";
import { useTheme } from "@/design/theme/useTheme";
import { cellTime } from "../../model/articleDates";
import { partId, useArticleCellContext } from "../ArticleCellParts/ArticleCellContext";

type MagazineTitleProps = {
  fontClass: MireloFontClass;
  numberOfLines?: number;
  selectable?: boolean;
  style?: StyleProp<TextStyle>;
};

/**
 * The minimum line height in ems of a magazine teaser's title. With less, a truncated title would
 * show the top of its first hidden line.
 */
const TIGHTEST_LINE = 1.12;

export function MagazineTitle({ selectable = false, style, ...rest }: MagazineTitleProps) {
  const cell = useArticleCellContext();
  const sheet: Partial<Record<string, TextStyle>> = mireloTextStyles(useTheme().mireloTheme);
  if (!cell?.article) return null;
  const { fontSize = 0, lineHeight } = sheet[rest.fontClass] ?? {};
  const tightest = Math.round(fontSize * TIGHTEST_LINE);
  const isTooTight = Boolean(rest.numberOfLines && lineHeight && lineHeight < tightest);
  return (
    <MireloText
      {...rest}
      ellipsizeMode="tail"
      selectable={selectable}
      style={[evenTitle, isTooTight && { lineHeight: tightest }, style]}
      testID={partId(cell, NewsTestIds.articleCell.title)}
    >
      {cell.article.title}
    </MireloText>
  );
}

export function MagazineDate({ selectable = true }: { selectable?: boolean }) {
  const cell = useArticleCellContext();
  const today = useToday();
  return (
    <MireloText fontClass={MireloFontClass.Date} selectable={selectable} style={{ marginTop: 8 }}>
      {cell?.article && cellTime(cell.article, today)}
    </MireloText>
  );
}
