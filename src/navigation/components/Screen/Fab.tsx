import { type StyleProp, StyleSheet, type ViewStyle } from "react-native";
import { useSelector } from "react-redux";
import { Icon } from "@/design/components/Icon/Icon";
import { isTablet } from "@/design/device";
import { Metrics } from "@/design/metrics";
import { shadow } from "@/design/shadow";
import { useMiniPlayer } from "@/media/useMiniPlayer";
import { Touchable } from "@/platform/views/touchable";
import { type FabSettings, selectFabSettings } from "../../state/navigation";

const { base, tiny, large, xlarge } = Metrics.margins;
export const FAB_SIZE = Metrics.icons.small + 2 * (base + tiny);

/** Renders the floating action button that the current page has configured. */
export function PageFab({ hidePlayer }: { hidePlayer: boolean }) {
  const settings = useSelector(selectFabSettings);
  const clip = useMiniPlayer();
  if (!settings) return null;
  // The floating action button overlaps the edge of the bottom bar, unless the podcast mini player
  // is shown there.
  const bottom = clip && !hidePlayer ? base : -FAB_SIZE / 2;
  const place = { right: isTablet() ? xlarge : large, bottom };
  return <Fab {...settings} style={[styles.place, place, settings.style]} />;
}

type FabProps = FabSettings & { style?: StyleProp<ViewStyle> };

export function Fab({ icon, label, color, iconColor, href, onPress, style }: FabProps) {
  return (
    <Touchable
      role="button"
      aria-label={label}
      href={href}
      onPress={onPress}
      style={[styles.button, { backgroundColor: color }, style]}
    >
      <Icon name={icon} color={iconColor} size={Metrics.icons.small} />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  place: { position: "absolute" },
  button: {
    ...shadow,
    shadowOpacity: 0.2,
    shadowRadius: 20,
    elevation: 4,
    width: FAB_SIZE,
    height: FAB_SIZE,
    borderRadius: FAB_SIZE / 2,
    alignItems: "center",
    justifyContent: "center",
  },
});
