import { StyleSheet, View } from "react-native";
import type { StockMarketIssue } from "@/content/model/issue/StockMarketIssue";
import { Metrics } from "@/design/metrics";
import { StockTestIds } from "@/design/testIds/stock";
import { i18n } from "@/design/texts/i18n";
import { StockChart } from "./StockChart";
import { StockData } from "./StockData";
import { StockEvolution } from "./StockEvolution";

export function StockGraphData({ stockMarketIssue }: { stockMarketIssue: StockMarketIssue }) {
  const { urn, values, statistics } = stockMarketIssue;
  return (
    <View testID={StockTestIds.index.data.view}>
      <StockChart urn={urn} values={values} />
      <View style={styles.figures}>
        <StockEvolution
          title={i18n.t("markets.details.evolution.titleOneDay")}
          currentPrice={values.lastPrice}
          lowestBid={{ price: values.lowPrice }}
          highestBid={{ price: values.highPrice }}
        />
        <StockEvolution
          title={i18n.t("markets.details.evolution.title")}
          currentPrice={values.lastPrice}
          lowestBid={statistics?.low12Month}
          highestBid={statistics?.high12Month}
        />
        <StockData {...stockMarketIssue} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({ figures: { paddingHorizontal: Metrics.margins.base } });
