import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { StyledText } from "@/design/components/StyledText/StyledText";
import { Metrics } from "@/design/metrics";
import { FontClass } from "@/design/theme/FontClass";
import { useTheme } from "@/design/theme/useTheme";
import { type Link, Touchable } from "@/platform/views/touchable";

type MarketEmptyStateProps = {
  title?: string;
  ctaText?: string;
  cta?: Link;
  style?: StyleProp<ViewStyle>;
};

/**
 * Renders the placeholder of an empty block on the market overview, with a call to
 * action.
 */
export function MarketEmptyState({ title, ctaText, cta, style }: MarketEmptyStateProps) {
  const { surfaceSecondary, textBrandLight, textPrimary } = useTheme().mainTheme.colors;
  return (
    <View style={[style, styles.box, { backgroundColor: surfaceSecondary }]}>
      {title && (
        <StyledText fontClass={FontClass.BodyRegular14} color={textPrimary} style={styles.text}>
          {title}
        </StyledText>
      )}
      {cta && ctaText && (
        <Touchable role="button" {...cta} hitSlop={Metrics.margins.small} pressedOpacity={0.2}>
          <StyledText
            fontClass={FontClass.BodyMedium14}
            color={textBrandLight}
            selectable={false}
            style={styles.text}
          >
            {ctaText}
          </StyledText>
        </Touchable>
      )}
    </View>
  );
}

const { base, large, xsmall } = Metrics.margins;

const styles = StyleSheet.create({
  box: {
    alignItems: "center",
    gap: xsmall,
    paddingHorizontal: base,
    paddingVertical: large,
    borderRadius: Metrics.card.borderRadiusLarge,
  },
  text: { textAlign: "center" },
});
