import type { ReactNode } from "react";
import { ScrollView, StyleSheet, useWindowDimensions } from "react-native";
import { shadow } from "@/design/shadow";
import { useTheme } from "@/design/theme/useTheme";
import { device } from "@/platform/device";
import { popoverHeight } from "./paywallSizes";

/** Large text needs the room below as well. */
const BOTTOM = popoverHeight / 2 / device.fontScale;
/** Left free above the tallest card. */
const TOP_SPACE = 200;

/** Grows upwards from the middle of the pop-over, and scrolls when its text is too large. */
export function PaywallCard({ width, children }: { width: number; children: ReactNode }) {
  const { inset1 } = useTheme().mainTheme.colors;
  const { height } = useWindowDimensions();
  const maxHeight = height - BOTTOM - TOP_SPACE;
  return (
    <ScrollView style={[styles.card, { width, maxHeight, backgroundColor: inset1 }]}>
      {children}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  card: {
    ...shadow,
    // Lifts the card off a page of the same colour.
    shadowOpacity: 0.3,
    shadowRadius: 16,
    elevation: 8,
    position: "absolute",
    bottom: BOTTOM,
    alignSelf: "center",
    flexGrow: 0,
  },
});
