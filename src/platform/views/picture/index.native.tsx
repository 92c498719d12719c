import { Image } from "expo-image";
import { StyleSheet } from "react-native";
import type { PictureProps, PictureSize } from "./types";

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

/**
 * Returns an image's natural size. `Image.getSize` of React Native would download the image into a
 * cache of its own, and `Picture` would then download it again.
 */
export async function measurePicture(address: string): Promise<PictureSize> {
  const picture = await Image.loadAsync({ uri: address });
  const { width, height } = picture;
  picture.release();
  return { width, height };
}

/** Resolves once the image has loaded. */
export async function fetchPicture(address: string): Promise<void> {
  if (!(await Image.prefetch(address))) throw new Error("The picture did not come");
}
