import { StyleSheet, View } from "react-native";
import { Metrics } from "@/design/metrics";
import { i18n } from "@/design/texts/i18n";
import { Colors } from "@/design/theme/colors";
import type { PortfolioPerformance as Performance } from "../../model/Portfolio";
import { useHideAmounts } from "../HideAmountsButton/useHideAmounts";
import { PortfolioPerformance } from "../PortfolioPerformance/PortfolioPerformance";

/** Shows a portfolio's day gain and total gain on a dark background. */
export function PortfolioGains({ performance }: { performance: Performance }) {
  const { hideAmounts } = useHideAmounts();
  const lines = [
    {
      title: i18n.t("wallet.list.dayPerformance"),
      yieldValue: performance.previousCloseGain,
      yieldPercentage: performance.previousClosePercentage,
      yieldIncrease: performance.isPreviousCloseIncrease,
      yieldDecrease: performance.isPreviousCloseDecrease,
    },
    {
      title: i18n.t("wallet.list.totalPerformance"),
      yieldValue: performance.yieldValue,
      yieldPercentage: performance.yieldPercentage,
      yieldIncrease: performance.isYieldIncrease,
      yieldDecrease: performance.isYieldDecrease,
    },
  ];
  return (
    <View style={styles.lines}>
      {lines.map((line) => (
        <PortfolioPerformance
          key={line.title}
          {...line}
          titleColor={Colors.gray_04}
          darkBackground
          hideAmounts={hideAmounts}
          valueTextStyle={styles.amount}
          percentageTextStyle={[
            styles.badge,
            line.yieldIncrease && styles.rise,
            line.yieldDecrease && styles.fall,
          ]}
          style={styles.line}
        />
      ))}
    </View>
  );
}

const { tiny } = Metrics.margins;

const styles = StyleSheet.create({
  lines: { gap: tiny },
  line: { justifyContent: "space-between" },
  amount: { color: Colors.white },
  badge: {
    color: Colors.white,
    backgroundColor: Colors.transparant_black_02,
    borderRadius: 4,
    paddingHorizontal: 4,
  },
  rise: { backgroundColor: Colors.green },
  fall: { backgroundColor: Colors.red },
});
