import { useState } from "react";
import { StyleSheet, View } from "react-native";
import type { StockMarketIssue } from "@/content/model/issue/StockMarketIssue";
import { ChartStart } from "@/core/config/charts";
import { MarketConfig } from "@/core/config/marketConfig";
import { StyledText } from "@/design/components/StyledText/StyledText";
import { isTablet } from "@/design/device";
import { numberString, signedNumberStringPercentage } from "@/design/formats/numbers";
import { useIsDarkmode } from "@/design/hooks/useIsDarkmode";
import { Metrics } from "@/design/metrics";
import { StockTestIds } from "@/design/testIds/stock";
import { i18n } from "@/design/texts/i18n";
import { Colors } from "@/design/theme/colors";
import { FontClass } from "@/design/theme/FontClass";
import { useTheme } from "@/design/theme/useTheme";
import { walkedByArrows } from "@/platform/browser/keyboard";
import { Touchable } from "@/platform/views/touchable";
import { getIssueId } from "../../model/getIssueId";
import { useStockColumns } from "../StockDetail/useStockColumns";
import { ChartImage } from "./ChartImage";

const { chartOptions } = MarketConfig.details;
type ChartOption = (typeof chartOptions)[number];

const BUTTON_SIZE = 32;
/** The margin that is subtracted from the price chart's width and height. */
const MARGIN = isTablet() ? 32 : 24;
const ids = StockTestIds.stockDetail.chart;

type StockChartProps = {
  urn: string;
  /** The security's latest prices. When they change, the chart image is reloaded. */
  values: StockMarketIssue["values"];
};

/** Renders the price chart with tabs for choosing its period. */
export function StockChart({ urn, values }: StockChartProps) {
  const { graphWidth } = useStockColumns();
  const [option, setOption] = useState<ChartOption>(chartOptions[0]);
  const issueId = getIssueId(urn);
  if (!issueId) return null;

  return (
    <View style={styles.box} testID={ids.view}>
      <View style={styles.periods} role="tablist" {...walkedByArrows}>
        {chartOptions.map((each, index) => (
          <Period
            key={each.start}
            text={each.text}
            isSelected={each.start === option.start}
            onPress={() => setOption(each)}
            testID={ids.button + index}
          />
        ))}
      </View>
      <ChartImage
        key={values.updatedOn}
        issueId={issueId}
        start={option.start}
        res={option.res}
        alt={describeChart(option, values)}
        width={graphWidth - MARGIN}
        height={graphWidth / 2 - MARGIN}
        ignoreCache
      />
    </View>
  );
}

/** Says in words what the chart shows. Only the day's direction and range are known as numbers. */
function describeChart({ text, start }: ChartOption, values: StockMarketIssue["values"]): string {
  const name = `${i18n.t("markets.index.tabs.graph")} ${text}`;
  if (start !== ChartStart.TODAY) return name;
  const { dayChangePercentage, lowPrice, highPrice } = values;
  const change = signedNumberStringPercentage(dayChangePercentage);
  return `${name}: ${change}, ${numberString(lowPrice)} - ${numberString(highPrice)}`;
}

type PeriodProps = { text: string; isSelected: boolean; onPress: () => void; testID: string };

function Period({ text, isSelected, onPress, testID }: PeriodProps) {
  const { primaryUiElement } = useTheme().mainTheme.colors;
  const isDark = useIsDarkmode();
  // The price chart's grey depends on the theme, because light grey has too little contrast in the
  // light theme.
  const grey = isDark ? Colors.gray_03 : Colors.gray_01;
  return (
    <Touchable
      role="tab"
      aria-selected={isSelected}
      onPress={onPress}
      hitSlop={Metrics.margins.xsmall}
      style={[styles.period, isSelected && { backgroundColor: primaryUiElement }]}
      testID={testID}
    >
      <StyledText
        fontClass={FontClass.UiLabel1}
        color={isSelected ? Colors.white : grey}
        selectable={false}
      >
        {text}
      </StyledText>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  box: { alignItems: "center", marginBottom: Metrics.margins.large },
  periods: {
    alignSelf: "stretch",
    flexDirection: "row",
    flexWrap: "wrap",
    justifyContent: "space-between",
    gap: Metrics.margins.tiny,
    padding: Metrics.margins.base,
  },
  period: {
    minWidth: BUTTON_SIZE,
    minHeight: BUTTON_SIZE,
    alignItems: "center",
    justifyContent: "center",
    borderRadius: 4,
  },
});
