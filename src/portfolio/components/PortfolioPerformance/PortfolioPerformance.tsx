import { memo } from "react";
import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { StockProgression } from "@/content/model/issue/StockProgression";
import { StyledText } from "@/design/components/StyledText/StyledText";
import { valuta } from "@/design/formats/numbers";
import { Metrics } from "@/design/metrics";
import { FontClass } from "@/design/theme/FontClass";
import { YieldValues, type YieldValuesProps } from "../YieldValues/YieldValues";

type PortfolioPerformanceProps = Pick<
  YieldValuesProps,
  "darkBackground" | "hideAmounts" | "valueTextStyle" | "percentageTextStyle"
> & {
  title?: string;
  titleColor?: string;
  titleFontClass?: FontClass;
  valuesFontClass?: FontClass;
  currentValue?: number;
  /** The currency of the portfolio's value or the security's price. */
  currency?: string;
  yieldValue?: number;
  yieldPercentage?: number;
  yieldIncrease?: boolean;
  yieldDecrease?: boolean;
  style?: StyleProp<ViewStyle>;
};

/** Shows a portfolio's value or a security's price with its gain or loss. */
export const PortfolioPerformance = memo(function PortfolioPerformance({
  title,
  titleColor,
  titleFontClass = FontClass.ContentInsetBody,
  valuesFontClass = FontClass.ContentInsetBody,
  currentValue,
  currency,
  yieldValue,
  yieldPercentage,
  yieldIncrease = false,
  yieldDecrease = false,
  style,
  ...yieldProps
}: PortfolioPerformanceProps) {
  const rise = yieldIncrease ? StockProgression.INCREASE : StockProgression.NONE;
  return (
    <View style={[styles.row, style]}>
      <View style={styles.value}>
        {title ? (
          <StyledText fontClass={titleFontClass} color={titleColor}>
            {title}
          </StyledText>
        ) : null}
        {typeof currentValue === "number" && (
          <StyledText fontClass={titleFontClass} color={titleColor} style={styles.digits}>
            {valuta(currentValue, currency, yieldProps.hideAmounts)}
          </StyledText>
        )}
      </View>
      <YieldValues
        {...yieldProps}
        value={yieldValue}
        percentage={yieldPercentage}
        progression={yieldDecrease ? StockProgression.DECREASE : rise}
        fontClass={valuesFontClass}
      />
    </View>
  );
});

const { small, tiny } = Metrics.margins;

const styles = StyleSheet.create({
  row: {
    flexDirection: "row",
    flexWrap: "wrap",
    alignItems: "center",
    columnGap: small,
    rowGap: tiny,
  },
  value: { flexDirection: "row", flexWrap: "wrap", maxWidth: "100%", columnGap: small },
  digits: { fontVariant: ["tabular-nums"] },
});
