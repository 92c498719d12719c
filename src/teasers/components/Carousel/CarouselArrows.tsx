import { StyleSheet, View } from "react-native";
import { Icon } from "@/design/components/Icon/Icon";
import { Metrics } from "@/design/metrics";
import { i18n } from "@/design/texts/i18n";
import { type IconName, Icons } from "@/design/theme/icons";
import { Touchable } from "@/platform/views/touchable";

type CarouselArrowsProps = {
  activeIndex: number;
  totalItems: number;
  onPrevPress: () => void;
  onNextPress: () => void;
};

export function CarouselArrows({
  activeIndex,
  totalItems,
  onPrevPress,
  onNextPress,
}: CarouselArrowsProps) {
  const arrow = (name: IconName, label: string, disabled: boolean, onPress: () => void) => (
    <Touchable
      role="button"
      aria-label={label}
      disabled={disabled}
      onPress={onPress}
      pressedOpacity={0.2}
      style={disabled ? styles.disabled : styles.enabled}
    >
      <Icon name={name} size={Metrics.icons.large} />
    </Touchable>
  );
  return (
    <View style={styles.overlay}>
      {arrow(
        Icons.ChevronLeft,
        i18n.t("news.interstitial.previous"),
        activeIndex === 0,
        onPrevPress,
      )}
      {arrow(
        Icons.ChevronRight,
        i18n.t("news.interstitial.next"),
        activeIndex === totalItems - 1,
        onNextPress,
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  overlay: {
    ...StyleSheet.absoluteFill,
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "space-between",
    pointerEvents: "box-none",
  },
  enabled: { opacity: 0.8 },
  disabled: { opacity: 0.3 },
});
