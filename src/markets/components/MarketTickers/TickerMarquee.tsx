import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { useTheme } from "@/design/theme/useTheme";
import type { Ticker } from "../../model/Ticker";
import { MarqueeView } from "./MarqueeView";
import { TickerCarouselItem } from "./TickerCarouselItem";

const SPEED = 0.15;

type TickerMarqueeProps = { stockMarketTickers: readonly Ticker[]; style?: StyleProp<ViewStyle> };

/** Renders securities and their day changes as an endlessly moving ticker strip. */
export function TickerMarquee({ stockMarketTickers, style }: TickerMarqueeProps) {
  const { borderDefault } = useTheme().mainTheme.colors;
  return (
    <MarqueeView speed={SPEED} style={[styles.strip, { borderColor: borderDefault }, style]}>
      {(isCopy) => (
        <View style={styles.row}>
          {stockMarketTickers.map((ticker) => (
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
