import { StyleSheet, View } from "react-native";
import type { StockBid } from "@/content/model/issue/StockMarketIssue";
import { StyledText } from "@/design/components/StyledText/StyledText";
import { simpleDate } from "@/design/formats/dates";
import { numberString } from "@/design/formats/numbers";
import { Metrics } from "@/design/metrics";
import { StockTestIds } from "@/design/testIds/stock";
import { FontClass } from "@/design/theme/FontClass";
import { useTheme } from "@/design/theme/useTheme";
import { placeInRange } from "../../model/placeInRange";

const POINTER_WIDTH = 12;
const POINTER_HEIGHT = 7;
const { small, tiny, xsmall } = Metrics.margins;
const ids = StockTestIds.evolution;

type StockEvolutionProps = {
  title: string;
  currentPrice?: number;
  lowestBid?: StockBid;
  highestBid?: StockBid;
};

/** Shows where the last price lies between the low and the high of a period. */
export function StockEvolution({
  title,
  currentPrice,
  lowestBid,
  highestBid,
}: StockEvolutionProps) {
  const colors = useTheme().mainTheme.colors;
  if (!lowestBid || !highestBid) return null;
  const place = placeInRange(currentPrice, lowestBid.price, highestBid.price);
  const tick = <View style={[styles.tick, { backgroundColor: colors.marketIssueEvolutionLine }]} />;
  return (
    <View style={styles.box} testID={ids.view}>
      <StyledText fontClass={FontClass.UiDate} style={styles.title} testID={ids.text}>
        {title}
      </StyledText>
      <View style={styles.range}>
        {tick}
        <View style={[styles.bar, { backgroundColor: colors.marketIssueEvolutionBar }]} />
        {tick}
        <View
          style={[
            styles.pointer,
            { left: `${place * 100}%`, borderTopColor: colors.primaryUiElement },
          ]}
        />
      </View>
      <View style={styles.ends}>
        <RangeEnd {...lowestBid} priceId={ids.lowText} dateId={ids.lowDate} />
        <RangeEnd {...highestBid} priceId={ids.highText} dateId={ids.hightDate} isRight />
      </View>
    </View>
  );
}

type RangeEndProps = StockBid & { priceId: string; dateId: string; isRight?: boolean };

function RangeEnd({ price, on, priceId, dateId, isRight }: RangeEndProps) {
  const side = isRight && styles.right;
  return (
    <View>
      <StyledText fontClass={FontClass.UiCell2} style={side} testID={priceId}>
        {numberString(price)}
      </StyledText>
      {on && (
        <StyledText fontClass={FontClass.UiDate} style={side} testID={dateId}>
          {simpleDate(on)}
        </StyledText>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  box: { marginBottom: small },
  title: { marginBottom: xsmall, textTransform: "uppercase" },
  range: { flexDirection: "row", alignItems: "center", marginBottom: tiny },
  tick: { width: 1, height: 10 },
  bar: { flexGrow: 1, height: 4 },
  pointer: {
    position: "absolute",
    top: -2,
    marginLeft: -POINTER_WIDTH / 2,
    borderLeftWidth: POINTER_WIDTH / 2,
    borderRightWidth: POINTER_WIDTH / 2,
    borderTopWidth: POINTER_HEIGHT,
    borderLeftColor: "transparent",
    borderRightColor: "transparent",
  },
  ends: { flexDirection: "row", justifyContent: "space-between" },
  right: { textAlign: "right" },
});
