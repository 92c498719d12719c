import { Image } from "expo-image";
import { StyleSheet } from "react-native";
import { ImageAssets } from "../../theme/images";

export function Placeholder() {
  return (
    <Image
      source={ImageAssets.placeholder}
      accessibilityLabel=""
      contentFit="cover"
      style={StyleSheet.absoluteFill}
    />
  );
}
