import { StyleSheet, View } from "react-native";
import { useTheme } from "@/design/theme/useTheme";
import type { Ticker } from "../../model/Ticker";
import { MarqueeView } from "./MarqueeView";
import { TickerCarouselItem } from "./TickerCarouselItem";

const SPEED = 0.15;

/** Renders securities and their day changes as an endlessly moving ticker strip. */
export function TickerMarquee({ tickers }: { tickers: readonly Ticker[] }) {
  const { borderDefault } = useTheme().mainTheme.colors;
  return (
    <MarqueeView speed={SPEED} style={[styles.strip, { borderColor: borderDefault }]}>
      {(isCopy) => (
        <View style={styles.row}>
          {tickers.map((ticker) => (
            <TickerCarouselItem key={ticker.urn} ticker={ticker} isCopy={isCopy} />
          ))}
        </View>
      )}
    </MarqueeView>
  );
}

const styles = StyleSheet.create({
  strip: {
    borderTopWidth: StyleSheet.hairlineWidth,
    borderBottomWidth: StyleSheet.hairlineWidth,
    paddingBottom: 2,
  },
  row: { flexDirection: "row" },
});
