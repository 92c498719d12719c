import { StyleSheet, View } from "react-native";
import type { StockMarketIssue } from "@/content/model/issue/StockMarketIssue";
import { MarketConfig } from "@/core/config/marketConfig";
import { StyledText } from "@/design/components/StyledText/StyledText";
import { numberString } from "@/design/formats/numbers";
import { Metrics } from "@/design/metrics";
import { StockTestIds } from "@/design/testIds/stock";
import { i18n } from "@/design/texts/i18n";
import { FontClass } from "@/design/theme/FontClass";
import { useTheme } from "@/design/theme/useTheme";
import { countColumns } from "../../model/countColumns";
import { useStockColumns } from "../StockDetail/useStockColumns";

const { valueDetails } = MarketConfig.details;
const { base, xsmall } = Metrics.margins;
const ids = StockTestIds.stockDetail;

type StockDataProps = Pick<StockMarketIssue, "values" | "coreData" | "consensus">;
type Figures = Readonly<Record<string, unknown>>;

export function StockData({ values, coreData, consensus }: StockDataProps) {
  // Each key figure of a security is read from the quote, the company data or the analysts'
  // consensus, in that order. Zero and missing values fall through to the next source.
  const read = (key: string) =>
    (values as Figures)[key] || (coreData as Figures)?.[key] || (consensus as Figures)?.[key];
  const texts = valueDetails.map(({ dataKey }) => numberString(read(dataKey)));
  const columns = countColumns(texts, useStockColumns().graphWidth - 2 * base, base, 2);
  return (
    <View style={styles.grid} testID={StockTestIds.valueDetailView}>
      {valueDetails.map(({ dataKey, translationKey }, index) => (
        <Cell
          key={dataKey}
          index={index}
          title={i18n.t(translationKey)}
          value={texts[index]}
          columns={columns}
        />
      ))}
    </View>
  );
}

type CellProps = { index: number; columns: number; title: string; value: string };

function Cell({ index, columns, title, value }: CellProps) {
  const { separator } = useTheme().mainTheme.colors;
  const isRight = index % columns === 1;
  const isLastRow = index >= valueDetails.length - columns;
  const line = { backgroundColor: separator };
  return (
    <View
      style={[styles.cell, { width: `${100 / columns}%` }, isRight && styles.right]}
      testID={StockTestIds.valueDetailRow + index}
    >
      {isRight && <View style={[styles.middle, line]} />}
      {!isLastRow && (
        <View style={[styles.rule, isRight ? styles.ruleRight : styles.ruleLeft, line]} />
      )}
      <StyledText fontClass={FontClass.UiDate} style={styles.title} testID={ids.valueTitle + index}>
        {title}
      </StyledText>
      <StyledText fontClass={FontClass.UiCell2} testID={ids.valueItem + index}>
        {value}
      </StyledText>
    </View>
  );
}

const styles = StyleSheet.create({
  grid: { flexDirection: "row", flexWrap: "wrap" },
  cell: { paddingTop: 9, paddingBottom: base },
  right: { paddingLeft: base },
  middle: { position: "absolute", left: 0, top: 9, bottom: 8.5, width: 1 },
  rule: { position: "absolute", bottom: 0, height: 1 },
  ruleLeft: { left: 0, right: xsmall },
  ruleRight: { left: xsmall, right: 0 },
  title: { marginBottom: 2, textTransform: "uppercase" },
});
