import { useState } from "react";
import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { isIos, isVanta } from "@/core/config/buildConfig";
import { RetryingPicture } from "@/design/components/RetryingImage/RetryingImage";
import { StyledText } from "@/design/components/StyledText/StyledText";
import { isTablet } from "@/design/device";
import { Metrics } from "@/design/metrics";
import { Colors } from "@/design/theme/colors";
import { FontClass } from "@/design/theme/FontClass";
import { useTheme } from "@/design/theme/useTheme";

/**
 * The date beside the weekend edition's logo is hidden on images narrower than `NARROW`, and is
 * smaller on images narrower than `MEDIUM`.
 */
const NARROW = 200;
const MEDIUM = 300;

const LOGO_RATIO = isVanta() ? 4.753086419753086 : 4.948717948717949;

type WeekendArticleCellOverlayProps = { dateString?: string; style?: StyleProp<ViewStyle> };

/** The weekend edition's logo and date, overlaid on an image. */
export function WeekendArticleCellOverlay({ dateString, style }: WeekendArticleCellOverlayProps) {
  const { weekend } = useTheme().mainTheme.images;
  const [width, setWidth] = useState(0);
  const isNarrow = width < NARROW;
  return (
    <View
      style={[styles.overlay, isNarrow && styles.narrow, style]}
      onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
    >
      <View style={[styles.logo, isNarrow && styles.wideLogo]}>
        <RetryingPicture source={weekend.logo} alt="Weekend" fit="contain" />
      </View>
      {dateString && !isNarrow && (
        <View accessible={isIos()} style={styles.date}>
          <StyledText
            fontClass={isTablet() ? FontClass.UiCell1 : FontClass.UiCell5}
            color={Colors.white}
            selectable={false}
            style={[styles.dateText, width < MEDIUM && styles.smallText]}
          >
            {dateString}
          </StyledText>
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  overlay: {
    position: "absolute",
    top: 0,
    left: 0,
    flexDirection: "row",
    alignItems: "flex-end",
    gap: Metrics.margins.xsmall,
    padding: Metrics.baseMargin,
    pointerEvents: "none",
  },
  narrow: { padding: Metrics.margins.xsmall },
  logo: {
    flexGrow: 1,
    flexShrink: 1,
    aspectRatio: LOGO_RATIO,
    maxWidth: isTablet() ? "60%" : "70%",
  },
  wideLogo: { width: "100%", maxWidth: "100%" },
  date: { borderBottomWidth: 2, borderBottomColor: Colors.transparant_white_06 },
  dateText: { textTransform: "uppercase" },
  smallText: { fontSize: 10, lineHeight: 12 },
});
