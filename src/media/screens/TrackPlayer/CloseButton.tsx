import { StyleSheet } from "react-native";
import { Icon } from "@/design/components/Icon/Icon";
import { isTablet } from "@/design/device";
import { Metrics } from "@/design/metrics";
import { spoken } from "@/design/texts/spoken";
import { Colors } from "@/design/theme/colors";
import { Icons } from "@/design/theme/icons";
import { useTheme } from "@/design/theme/useTheme";
import { Touchable } from "@/platform/views/touchable";

export function CloseButton({ onPress }: { onPress: () => void }) {
  const { icon } = useTheme().mainTheme.colors;
  return (
    <Touchable role="button" aria-label={spoken("close")} onPress={onPress} style={styles.button}>
      <Icon
        name={isTablet() ? Icons.ArrowLeft : Icons.TrackPlayerChevron}
        color={isTablet() ? icon : Colors.gray_03}
      />
    </Touchable>
  );
}

const REACH = 10;

const styles = StyleSheet.create({
  button: {
    position: "absolute",
    top: 0,
    left: Metrics.margins.xlarge - REACH,
    padding: REACH,
    zIndex: 1,
  },
});
