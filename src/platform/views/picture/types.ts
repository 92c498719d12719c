import type { ImageRequireSource, ImageStyle, StyleProp } from "react-native";

/** A picture fills the box around it. */
export type PictureProps = {
  /** A URL or a bundled image. */
  source: string | ImageRequireSource;
  /** Request headers, which only devices use. */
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
