import type { ReactNode } from "react";
import {
  type ImageRequireSource,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from "react-native";
import { RetryingPicture } from "@/design/components/RetryingImage/RetryingImage";
import { Metrics } from "@/design/metrics";

type MagazineCoverProps = {
  picture: ImageRequireSource;
  /** The white text over the cover image. A dark shade keeps the text legible on any image. */
  children: ReactNode;
  style?: StyleProp<ViewStyle>;
};

/** Shows text over a background image that grows to fit the text. */
export const MagazineCover = ({ picture, children, style }: MagazineCoverProps) => (
  <View style={[styles.frame, style]}>
    <View style={styles.fill}>
      <RetryingPicture source={picture} alt="" />
    </View>
    <View style={[styles.fill, styles.shade]} />
    {children}
  </View>
);

const styles = StyleSheet.create({
  frame: {
    alignItems: "center",
    justifyContent: "center",
    padding: Metrics.margins.base,
    overflow: "hidden",
  },
  fill: StyleSheet.absoluteFill,
  shade: { backgroundColor: "rgba(0, 0, 0, 0.4)" },
});
