import { Image } from "expo-image";
import { StyleSheet } from "react-native";
import { useIsDarkmode } from "../../hooks/useIsDarkmode";
import { ImageAssets } from "../../theme/images";

export function Placeholder() {
  const isDark = useIsDarkmode();
  return (
    <Image
      source={ImageAssets.placeholder}
      accessibilityLabel=""
      contentFit="cover"
      style={[StyleSheet.absoluteFill, isDark && styles.dimmed]}
    />
  );
}

// The picture is a light one: a dark page full of them would flash while it loads.
const styles = StyleSheet.create({ dimmed: { opacity: 0.15 } });
