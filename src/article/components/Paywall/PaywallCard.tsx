import type { ReactNode } from "react";
import { ScrollView, StyleSheet, useWindowDimensions } from "react-native";
import { shadow } from "../../../design/shadow";
import { useTheme } from "../../../design/theme/useTheme";
import { popoverHeight } from "./paywallSizes";

/** Left free above the tallest card. */
const TOP_SPACE = 120;

/** Grows upwards from the middle of the pop-over, and scrolls when its text is too large. */
export function PaywallCard({ width, children }: { width: number; children: ReactNode }) {
  const { inset1 } = useTheme().mainTheme.colors;
  const { height } = useWindowDimensions();
  const maxHeight = height - popoverHeight / 2 - TOP_SPACE;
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
    bottom: popoverHeight / 2,
    alignSelf: "center",
    flexGrow: 0,
  },
});
