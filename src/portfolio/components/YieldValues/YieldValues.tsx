import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from "react-native";
import { StockProgression } from "@/content/model/issue/StockProgression";
import { StyledText } from "@/design/components/StyledText/StyledText";
import { signedNumberString, signedNumberStringPercentage } from "@/design/formats/numbers";
import { Metrics } from "@/design/metrics";
import { Colors } from "@/design/theme/colors";
import { FontClass } from "@/design/theme/FontClass";
import { useTheme } from "@/design/theme/useTheme";

export type YieldValuesProps = {
  value?: number;
  percentage?: number;
  progression: StockProgression;
  fontClass?: FontClass;
  /**
   * Whether the gain's amount and percentage are on a dark background in both light and dark mode.
   */
  darkBackground?: boolean;
  /** Masks the amount of a gain or loss; its percentage stays readable. */
  hideAmounts?: boolean;
  /**
   * A colour in the text style of the amount or the percentage overrides the default colour for a
   * gain or loss.
   */
  valueTextStyle?: StyleProp<TextStyle>;
  percentageTextStyle?: StyleProp<TextStyle>;
  testID?: string;
  style?: StyleProp<ViewStyle>;
};

/** Shows a gain or loss as an amount and a percentage badge. */
export function YieldValues({
  value,
  percentage,
  progression,
  fontClass = FontClass.ContentInsetBody,
  darkBackground = false,
  hideAmounts = false,
  valueTextStyle,
  percentageTextStyle,
  testID,
  style,
}: YieldValuesProps) {
  const { color, backgroundColor } = useYieldColors(progression, darkBackground);
  return (
    <View style={[styles.row, style]} testID={testID}>
      {typeof value === "number" && (
        <StyledText fontClass={fontClass} style={[styles.digits, { color }, valueTextStyle]}>
          {signedNumberString(value, false, hideAmounts)}
        </StyledText>
      )}
      {typeof percentage === "number" && (
        <StyledText
          fontClass={fontClass}
          style={[styles.digits, styles.badge, { color, backgroundColor }, percentageTextStyle]}
        >
          {signedNumberStringPercentage(percentage)}
        </StyledText>
      )}
    </View>
  );
}

function useYieldColors(progression: StockProgression, darkBackground: boolean) {
  const { textPrimary, neutralBackground } = useTheme().mainTheme.colors;
  switch (progression) {
    case StockProgression.INCREASE:
      return { color: Colors.green, backgroundColor: Colors.greenBackground };
    case StockProgression.DECREASE:
      return { color: Colors.red, backgroundColor: Colors.redBackground };
    default:
      return darkBackground
        ? { color: Colors.gray_04, backgroundColor: Colors.transparant_black_02 }
        : { color: textPrimary, backgroundColor: neutralBackground };
  }
}

const styles = StyleSheet.create({
  row: {
    flexDirection: "row",
    flexWrap: "wrap",
    alignItems: "center",
    maxWidth: "100%",
    columnGap: Metrics.margins.xsmall,
  },
  digits: { fontVariant: ["tabular-nums"] },
  badge: { paddingHorizontal: 2 },
});
