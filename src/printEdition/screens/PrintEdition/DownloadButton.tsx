import { ActivityIndicator, StyleSheet, View } from "react-native";
import { Icon } from "@/design/components/Icon/Icon";
import { spoken } from "@/design/texts/spoken";
import { Colors } from "@/design/theme/colors";
import { Icons } from "@/design/theme/icons";
import { useTheme } from "@/design/theme/useTheme";
import { Path, Svg } from "@/platform/views/svg";
import { Touchable } from "@/platform/views/touchable";

const ICON = 24;
/** The distance by which the download button's touch target is enlarged. */
const REACH = 16;
const CIRCLE = 18;
const RING = 2;

type DownloadButtonProps = {
  /** The edition's name for the accessibility label. */
  edition: string;
  isStored: boolean;
  /** The download progress from 0 to 1, or undefined if no download is running. */
  progress?: number;
  isDisabled: boolean;
  onPress: () => void;
};

/** Renders the button that downloads an edition for offline reading and shows the progress. */
export function DownloadButton({
  edition,
  isStored,
  progress,
  isDisabled,
  onPress,
}: DownloadButtonProps) {
  const { icon } = useTheme().mainTheme.colors;
  // The download button stays mounted during a download, so that it keeps the keyboard focus.
  const isBusy = progress !== undefined && !isStored;
  return (
    <Touchable
      role="button"
      aria-label={`${spoken(isStored ? "downloaded" : "download")}: ${edition}`}
      disabled={isDisabled}
      aria-busy={isBusy}
      onPress={isBusy ? undefined : onPress}
      hitSlop={REACH}
      style={[styles.place, isDisabled && styles.disabled]}
    >
      {isBusy ? (
        <ProgressCircle progress={progress} />
      ) : (
        <Icon
          name={isStored ? Icons.CheckFilled : Icons.DownloadCirle}
          size={ICON}
          color={isStored ? Colors.green : icon}
        />
      )}
    </Touchable>
  );
}

/** Returns the SVG path of an arc that starts at the top and covers this fraction of a circle. */
function arc(part: number): string {
  const radius = (CIRCLE - RING) / 2;
  const middle = CIRCLE / 2;
  // SVG does not render an arc that ends where it starts, so the progress ring never quite closes.
  const angle = 2 * Math.PI * Math.min(part, 0.9999);
  const x = middle + radius * Math.sin(angle);
  const y = middle - radius * Math.cos(angle);
  const isLong = part > 0.5 ? 1 : 0;
  return `M ${middle} ${middle - radius} A ${radius} ${radius} 0 ${isLong} 1 ${x} ${y}`;
}

const ring = { fill: "none", strokeWidth: RING };

function ProgressCircle({ progress }: { progress: number }) {
  const { progressUnFill, icon } = useTheme().mainTheme.colors;
  if (!progress) {
    return <ActivityIndicator size={CIRCLE} color={icon} aria-label={spoken("downloading")} />;
  }
  return (
    <View
      role="progressbar"
      aria-label={spoken("downloading")}
      aria-valuemin={0}
      aria-valuemax={100}
      aria-valuenow={Math.round(progress * 100)}
    >
      <Svg width={CIRCLE} height={CIRCLE}>
        <Path d={arc(1)} stroke={progressUnFill} {...ring} />
        <Path d={arc(progress)} stroke={icon} {...ring} />
      </Svg>
    </View>
  );
}

const styles = StyleSheet.create({
  place: { width: ICON, height: ICON, alignItems: "center", justifyContent: "center" },
  disabled: { opacity: 0.4 },
});
