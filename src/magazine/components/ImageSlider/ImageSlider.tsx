import { useState } from "react";
import { StyleSheet, View } from "react-native";
import { describeImage } from "@/content/model/media/images";
import type { SimpleImage } from "@/content/model/media/SimpleImage";
import { AspectRatio, getImageUrl } from "@/core/config/images";
import { Pager } from "@/design/components/Pager/Pager";
import { isTablet } from "@/design/device";
import { Metrics } from "@/design/metrics";
import { readableColumn } from "@/design/readableColumn";
import { Colors } from "@/design/theme/colors";
import { answeringKeys } from "@/platform/browser/keyboard";
import { GradientImage } from "@/teasers/components/GradientImage/GradientImage";
import { MireloCaption } from "../MireloCaption/MireloCaption";
import { ImageSliderPagination } from "./ImageSliderPagination";

const WIDTH = Metrics.safeTabletWidth;
const HEIGHT = isTablet() ? 432 : 337;

/** The gradient darkens the bottom of the image, so that the white page dots are visible. */
const SHADE = {
  colors: [Colors.blackGradientStart, Colors.blackGradientStart, Colors.blackGradientEnd],
  locations: [0, 0.6, 1],
} as const;

/** A swipeable image slider that shows the current image's caption below it. */
export function ImageSlider({ images = [] }: { images?: readonly SimpleImage[] }) {
  const [active, setActive] = useState(0);
  if (images.length === 0) return null;
  const turnTo = (index: number) => {
    if (images[index]) setActive(index);
  };
  const keys = answeringKeys({
    ArrowLeft: () => turnTo(active - 1),
    ArrowRight: () => turnTo(active + 1),
  });
  return (
    <View style={readableColumn} {...keys}>
      <View style={styles.strip}>
        <Pager
          isInner
          keys={images.map(({ urn }, index) => `${index} ${urn}`)}
          index={active}
          onIndexChange={setActive}
          renderPage={(index) => (
            <View tabIndex={index === active ? 0 : -1} style={styles.fill}>
              <GradientImage
                source={getImageUrl(images[index], AspectRatio._0_0, WIDTH)}
                alt={describeImage(images[index])}
                width={WIDTH}
                height={HEIGHT}
                {...SHADE}
              />
            </View>
          )}
        />
        <ImageSliderPagination
          numberOfImages={images.length}
          activeIndex={active}
          onIndexChange={turnTo}
        />
      </View>
      <MireloCaption html={images[active]?.caption} />
    </View>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  strip: { height: HEIGHT },
});
