import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import type { SimpleImage } from "@/content/model/media/SimpleImage";
import { AspectRatio, getImageUrl } from "@/core/config/images";
import { CachedImage } from "@/design/components/CachedImage/CachedImage";
import { Metrics } from "@/design/metrics";
import { addAlpha, Colors } from "@/design/theme/colors";

const RING = Metrics.margins.xsmall;
export const AUTHOR_IMAGE_SIZE = 115 + 2 * RING;
const PHOTO_SIZE = AUTHOR_IMAGE_SIZE - 2 * RING;

type WeekendAuthorImageProps = { image: SimpleImage; style?: StyleProp<ViewStyle> };

/** An author's round portrait with a ring around it. */
export const WeekendAuthorImage = ({ image, style }: WeekendAuthorImageProps) => (
  <View style={[styles.ring, style]}>
    <CachedImage
      source={getImageUrl(image, AspectRatio._1_1, PHOTO_SIZE)}
      width={PHOTO_SIZE}
      height={PHOTO_SIZE}
      style={styles.photo}
    />
  </View>
);

const styles = StyleSheet.create({
  ring: {
    width: AUTHOR_IMAGE_SIZE,
    height: AUTHOR_IMAGE_SIZE,
    alignItems: "center",
    justifyContent: "center",
    borderWidth: 2,
    borderColor: addAlpha(Colors.gray_05, 0.25),
    borderRadius: AUTHOR_IMAGE_SIZE / 2,
  },
  photo: { borderRadius: PHOTO_SIZE / 2, backgroundColor: Colors.gray_05 },
});
