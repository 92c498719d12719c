import { StyleSheet, View } from "react-native";
import { Icon } from "@/design/components/Icon/Icon";
import { StyledText } from "@/design/components/StyledText/StyledText";
import { numberStringPercentage, valuta } from "@/design/formats/numbers";
import { Metrics } from "@/design/metrics";
import { StockTestIds } from "@/design/testIds/stock";
import { Colors } from "@/design/theme/colors";
import { FontClass } from "@/design/theme/FontClass";
import { useTheme } from "@/design/theme/useTheme";
import { getPercentageColor, getPercentageIconName } from "../../model/stockColors";

type StockValueHeaderProps = {
  lastPrice?: number;
  currency?: string;
  dayChangePercentage?: number;
};

export function StockValueHeader({
  lastPrice,
  currency,
  dayChangePercentage,
}: StockValueHeaderProps) {
  const { background } = useTheme().mainTheme.colors;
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
