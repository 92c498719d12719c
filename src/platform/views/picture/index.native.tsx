import { Image } from "expo-image";
import { StyleSheet } from "react-native";
import type { PictureProps } from "./types";

export function Picture({
  source,
  headers,
  alt,
  fit = "cover",
  fade,
  style,
  ...rest
}: PictureProps) {
  return (
    <Image
      {...rest}
      source={typeof source === "string" ? { uri: source, headers } : source}
      accessibilityLabel={alt}
      contentFit={fit}
      transition={fade}
      style={[StyleSheet.absoluteFill, style]}
    />
  );
}

/** Resolves once the image has loaded. */
export async function fetchPicture(address: string): Promise<void> {
  if (!(await Image.prefetch(address))) throw new Error("The picture did not come");
}
