import { StyleSheet, View } from "react-native";
import type { StockMarketIssue } from "@/content/model/issue/StockMarketIssue";
import { Icon } from "@/design/components/Icon/Icon";
import { StyledText } from "@/design/components/StyledText/StyledText";
import { numberStringPercentage, valuta } from "@/design/formats/numbers";
import { Metrics } from "@/design/metrics";
import { StockTestIds } from "@/design/testIds/stock";
import { Colors } from "@/design/theme/colors";
import { FontClass } from "@/design/theme/FontClass";
import { useTheme } from "@/design/theme/useTheme";
import { InstrumentType } from "../../model/InstrumentType";
import type { IssueValue } from "../../model/IssueValue";
import { getPercentageColor, getPercentageIconName } from "../../model/stockColors";

type StockValueHeaderProps = { stockMarketIssue: StockMarketIssue; quote?: IssueValue };

/** Renders a security's live price below its name. */
export function StockValueHeader({ stockMarketIssue, quote }: StockValueHeaderProps) {
  const { background } = useTheme().mainTheme.colors;
  const { instrumentType, values } = stockMarketIssue;
  // The header shows the newer of two prices: the polled quote or the price in the security's
  // details. The polled quote can be days old while the quote service is down.
  const isQuoteOlder = Date.parse(quote?.updatedOn ?? "") < Date.parse(values.updatedOn ?? "");
  const { lastPrice, dayChangePercentage } = quote && !isQuoteOlder ? quote : values;
  const currency = instrumentType === InstrumentType.IND ? undefined : quote?.currency;
  if (!lastPrice) return null;
  return (
    <View style={[styles.row, { backgroundColor: background }]} testID={StockTestIds.headerView}>
      <StyledText
        fontClass={FontClass.UiH1b}
        color={Colors.white}
        testID={StockTestIds.header.lastprice}
      >
        {valuta(lastPrice, currency)}
      </StyledText>
      {typeof dayChangePercentage === "number" && <DayChange percentage={dayChangePercentage} />}
    </View>
  );
}

function DayChange({ percentage }: { percentage: number }) {
  const color = getPercentageColor(percentage);
  const icon = getPercentageIconName(percentage);
  return (
    <View style={[styles.change, icon && styles.moved]}>
      {icon !== "" && <Icon name={icon} size={Metrics.icons.small} color={color} />}
      <StyledText
        fontClass={FontClass.UiH1}
        color={color}
        testID={StockTestIds.header.daychangePercentage}
      >
        {numberStringPercentage(percentage)}
      </StyledText>
    </View>
  );
}

const { base, xsmall } = Metrics.margins;

const styles = StyleSheet.create({
  row: {
    flexDirection: "row",
    flexWrap: "wrap",
    alignItems: "center",
    gap: 6,
    paddingLeft: base,
    paddingBottom: 22,
  },
  change: { flexDirection: "row", alignItems: "center", gap: 2, paddingHorizontal: xsmall },
  // The badge behind a security's day change is white because green or red text is hard to read on
  // the brand colour.
  moved: { borderRadius: 4, backgroundColor: Colors.white },
});
