import { StyleSheet } from "react-native";
import { Picture } from "@/platform/views/picture";
import { useIsDarkmode } from "../../hooks/useIsDarkmode";
import { ImageAssets } from "../../theme/images";

export function Placeholder() {
  const isDark = useIsDarkmode();
  return <Picture source={ImageAssets.placeholder} alt="" style={isDark && styles.dimmed} />;
}

// The placeholder image is light, so it is dimmed in dark mode to keep a loading page from
// flashing.
const styles = StyleSheet.create({ dimmed: { opacity: 0.15 } });
