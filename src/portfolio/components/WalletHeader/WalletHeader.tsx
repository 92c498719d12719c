import {
  type StyleProp,
  StyleSheet,
  useWindowDimensions,
  View,
  type ViewStyle,
} from "react-native";
import { StyledText } from "@/design/components/StyledText/StyledText";
import { Currency } from "@/design/formats/numbers";
import { Metrics } from "@/design/metrics";
import { i18n } from "@/design/texts/i18n";
import { Colors } from "@/design/theme/colors";
import { FontClass } from "@/design/theme/FontClass";
import { useTheme } from "@/design/theme/useTheme";
import { device } from "@/platform/system/device";
import { amountText, sumAmounts } from "../../model/money";
import type { Portfolio } from "../../model/Portfolio";
import { HideAmountsButton } from "../HideAmountsButton/HideAmountsButton";
import { useHideAmounts } from "../HideAmountsButton/useHideAmounts";
import { PortfolioGains } from "./PortfolioGains";

/** The width reserved for each button beside the portfolio's name. */
const BUTTON_WIDTH = 36;
const TOTAL_SIZE = 34;
const VALUE_SIZE = 44;
/** The width of a digit as a fraction of the font size. */
const DIGIT_WIDTH = 0.6;

type WalletHeaderProps = {
  /** Either one portfolio, or all portfolios to show their combined value. */
  portfolio: Portfolio | readonly Portfolio[];
  /** The number of buttons at the end of the portfolio header's first line. */
  headerButtonsAmount?: number;
  style?: StyleProp<ViewStyle>;
};

export function WalletHeader({ portfolio, headerButtonsAmount = 0, style }: WalletHeaderProps) {
  const { walletHeaderValues } = useTheme().mainTheme.colors;
  const name = {
    fontClass: FontClass.UiBody2b,
    numberOfLines: 1,
    style: [styles.name, { marginRight: headerButtonsAmount * BUTTON_WIDTH }],
  };
  if ("urn" in portfolio) {
    return (
      <View style={[styles.column, style]}>
        <StyledText role="heading" {...name} color={Colors.gray_03}>
          {portfolio.name}
        </StyledText>
        <Value amount={portfolio.performance.currentValue} size={VALUE_SIZE} color={Colors.white} />
        {portfolio.issues?.length ? <PortfolioGains performance={portfolio.performance} /> : null}
      </View>
    );
  }
  if (!portfolio.length) return null;
  return (
    <View style={[styles.column, style]}>
      <StyledText {...name}>{i18n.t("wallet.list.total")}</StyledText>
      <View style={styles.total}>
        <Value
          amount={sumAmounts(portfolio.map(({ performance }) => performance.currentValue))}
          size={TOTAL_SIZE}
          color={walletHeaderValues}
        />
        <HideAmountsButton color={walletHeaderValues} />
      </View>
    </View>
  );
}

type ValueProps = { amount?: number; size: number; color: string };

/** Renders an amount in a large font, which shrinks if the digits would be cut off. */
function Value({ amount, size, color }: ValueProps) {
  const { hideAmounts } = useHideAmounts();
  const text = amountText(amount, Currency.EUR, hideAmounts);
  // A tablet's window can be as narrow as a phone, as in split screen.
  const maxWidth = Math.min(WIDTH, useWindowDimensions().width - 2 * doubleBase);
  const fontSize = Math.min(size, maxWidth / (text.length * DIGIT_WIDTH * device.fontScale));
  return (
    <StyledText
      fontClass={FontClass.UiValueHuge}
      color={color}
      numberOfLines={1}
      style={[styles.value, { maxWidth, fontSize, lineHeight: fontSize * 1.1 }]}
    >
      {text}
    </StyledText>
  );
}

const { doubleBase, small, xsmall } = Metrics.margins;
/** The width available to the portfolio's total value, beside the button that hides amounts. */
const WIDTH = Metrics.safeTabletWidth - 2 * Metrics.phoneContentMargin - doubleBase;

const styles = StyleSheet.create({
  column: { gap: xsmall },
  name: { textTransform: "uppercase" },
  total: { flexDirection: "row", alignItems: "center", gap: small },
  value: { fontVariant: ["tabular-nums"] },
});
