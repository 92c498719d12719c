import { useIsFocused } from "@react-navigation/native";
import { StyleSheet, View } from "react-native";
import { SkeletonLine } from "@/design/components/SkeletonLine/SkeletonLine";
import { Metrics } from "@/design/metrics";
import { useTheme } from "@/design/theme/useTheme";
import type { MarketItem } from "../../model/MarketConfigMapper";
import { toTickers } from "../../model/Ticker";
import { useIssueValues } from "../../queries/useIssueValues";
import { TickerMarquee } from "./TickerMarquee";

const PLACES = ["a", "b", "c", "d", "e", "f", "g", "h"];

/**
 * Renders the ticker strip of securities chosen by the newsroom. Quotes are polled while the screen
 * is focused.
 */
export function MarketTickers({ overviewItems = [] }: { overviewItems?: readonly MarketItem[] }) {
  const issueUrns = overviewItems.flatMap(({ issueUrn }) => issueUrn ?? []).join();
  const { data, isLoading } = useIssueValues("tickers", issueUrns, useIsFocused());
  if (isLoading) return <Placeholder />;
  const tickers = toTickers(overviewItems, data ?? []);
  return tickers.length > 0 && <TickerMarquee stockMarketTickers={tickers} />;
}

function Placeholder() {
  const { trackPlayerButtonBackground } = useTheme().mainTheme.colors;
  return (
    <View style={styles.row}>
      {PLACES.map((place) => (
        <View key={place} style={[styles.chip, { backgroundColor: trackPlayerButtonBackground }]}>
          <SkeletonLine style={styles.line} />
        </View>
      ))}
    </View>
  );
}

const { base, xsmall } = Metrics.margins;

const styles = StyleSheet.create({
  row: {
    flexDirection: "row",
    gap: xsmall,
    paddingLeft: base,
    paddingBottom: 2,
    overflow: "hidden",
  },
  chip: { width: 107, height: 44, flexShrink: 0, justifyContent: "center", borderRadius: 4 },
  line: { marginBottom: 0 },
});
