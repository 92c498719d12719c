import type { ImageRequireSource, ImageStyle, StyleProp } from "react-native";

/** The props of an image component that fills its parent view. */
export type PictureProps = {
  /** A URL or a bundled image. */
  source: string | ImageRequireSource;
  /** HTTP headers for the image request, which are sent only on iOS and Android. */
  headers?: Record<string, string>;
  /** The description for screen readers; it is empty for a decorative image. */
  alt: string;
  fit?: "cover" | "contain" | "fill" | "scale-down";
  /** The duration of the fade-in after loading, in milliseconds. */
  fade?: number;
  blurRadius?: number;
  onLoad?: () => void;
  onError?: () => void;
  style?: StyleProp<ImageStyle>;
};

export type PictureSize = { width: number; height: number };
