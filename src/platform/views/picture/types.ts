import type { ImageRequireSource, ImageStyle, StyleProp } from "react-native";

/** A picture fills the box around it. */
export type PictureProps = {
  /** An address, or a picture that comes with the app. */
  source: string | ImageRequireSource;
  /** For devices: browsers send their own. */
  headers?: Record<string, string>;
  /** What it shows, for screen readers; empty for a decoration. */
  alt: string;
  fit?: "cover" | "contain" | "fill" | "scale-down";
  /** Milliseconds in which it appears once it has come. */
  fade?: number;
  blurRadius?: number;
  onLoad?: () => void;
  onError?: () => void;
  style?: StyleProp<ImageStyle>;
};
