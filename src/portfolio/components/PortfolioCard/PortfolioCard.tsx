import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { Card } from "@/design/components/Card/Card";
import { Icon } from "@/design/components/Icon/Icon";
import { StyledText } from "@/design/components/StyledText/StyledText";
import { Metrics } from "@/design/metrics";
import { i18n } from "@/design/texts/i18n";
import { FontClass } from "@/design/theme/FontClass";
import { Icons } from "@/design/theme/icons";
import { useTheme } from "@/design/theme/useTheme";
import { addressOf } from "@/navigation/links/screenAddresses";
import type { Portfolio } from "../../model/Portfolio";
import { useHideAmounts } from "../HideAmountsButton/useHideAmounts";
import { PortfolioPerformance } from "../PortfolioPerformance/PortfolioPerformance";

type PortfolioCardProps = Pick<Portfolio, "urn" | "name" | "performance"> & {
  currency: string;
  onPress: (urn: string) => void;
  testID?: string;
  style?: StyleProp<ViewStyle>;
};

/** Renders a card with a portfolio's name and performance. */
export function PortfolioCard({
  urn,
  name,
  performance,
  currency,
  onPress,
  testID,
  style,
}: PortfolioCardProps) {
  const { borderDefault, iconInverted, screen, textBlack, textPrimary } =
    useTheme().mainTheme.colors;
  const { hideAmounts } = useHideAmounts();
  const { buyValue, currentValue, yieldValue, yieldPercentage } = performance;
  const isEmpty = buyValue === 0 && currentValue === 0;
  return (
    <Card
      href={addressOf("Portfolio", { urn })}
      onPress={() => onPress(urn)}
      style={[styles.card, { backgroundColor: screen, borderColor: borderDefault }, style]}
      testID={testID}
    >
      <View style={styles.texts}>
        <StyledText
          fontClass={FontClass.UiLabel1}
          color={textBlack}
          numberOfLines={1}
          selectable={false}
        >
          {name}
        </StyledText>
        {isEmpty ? (
          <StyledText fontClass={FontClass.ContentInsetBody} selectable={false}>
            {i18n.t("wallet.noPositions")}
          </StyledText>
        ) : (
          <PortfolioPerformance
            currentValue={currentValue}
            currency={currency}
            yieldValue={yieldValue}
            yieldPercentage={yieldPercentage}
            yieldIncrease={performance.isYieldIncrease}
            yieldDecrease={performance.isYieldDecrease}
            hideAmounts={hideAmounts}
            titleFontClass={FontClass.UiBody2}
            valuesFontClass={FontClass.UiBody2}
            titleColor={textPrimary}
          />
        )}
      </View>
      <Icon name={Icons.ChevronRight} size={Metrics.icons.tiny} color={iconInverted} />
    </Card>
  );
}

const styles = StyleSheet.create({
  card: {
    flexDirection: "row",
    alignItems: "center",
    gap: Metrics.margins.base,
    padding: Metrics.margins.base,
    borderRadius: Metrics.card.borderRadiusLarge,
  },
  texts: { flex: 1, gap: Metrics.margins.tiny },
});
