import type { ReactNode } from "react";
import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { SHEET_ANIMATION_DURATION, Sheet } from "@/platform/views/sheet";
import { Metrics } from "../../metrics";
import { shadow } from "../../shadow";
import { useTheme } from "../../theme/useTheme";
import { GrabBar } from "./GrabBar";

/**
 * The duration in milliseconds of a bottom sheet's animation, for screens that wait for it to end.
 */
export const MODAL_ANIMATION_DURATION = SHEET_ANIMATION_DURATION;

type SwipeableModalProps = {
  isVisible: boolean;
  /** Called when the reader closes the bottom sheet, and again when its closing animation ends. */
  onClose: () => void;
  /** An element that replaces the grab bar at the top of the bottom sheet. */
  handle?: ReactNode;
  label: string;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
};

export function SwipeableModal({
  isVisible,
  onClose,
  handle,
  label,
  style,
  children,
}: SwipeableModalProps) {
  const { grayToBlackBackground } = useTheme().mainTheme.colors;
  const { bottom } = useSafeAreaInsets();
  return (
    <Sheet
      isVisible={isVisible}
      onRequestClose={onClose}
      onHidden={onClose}
      label={label}
      style={[
        styles.sheet,
        {
          backgroundColor: grayToBlackBackground,
          paddingBottom: bottom || Metrics.margins.xsmall,
        },
      ]}
    >
      {handle ?? <GrabBar width={40} />}
      <View style={[styles.content, style]}>{children}</View>
    </Sheet>
  );
}

const styles = StyleSheet.create({
  sheet: {
    ...shadow,
    shadowOffset: { width: 0, height: -1 },
    maxWidth: Metrics.safeTabletWidth,
    borderTopLeftRadius: 2 * Metrics.card.borderRadius,
    borderTopRightRadius: 2 * Metrics.card.borderRadius,
  },
  content: { flexShrink: 1 },
});
