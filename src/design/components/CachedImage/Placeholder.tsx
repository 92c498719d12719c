import { StyleSheet } from "react-native";
import { Picture } from "@/platform/views/picture";
import { useIsDarkmode } from "../../hooks/useIsDarkmode";
import { ImageAssets } from "../../theme/images";

export function Placeholder() {
  const isDark = useIsDarkmode();
  return <Picture source={ImageAssets.placeholder} alt="" style={isDark && styles.dimmed} />;
}

// The picture is a light one: a dark page full of them would flash while it loads.
const styles = StyleSheet.create({ dimmed: { opacity: 0.15 } });
