import type { ReactNode } from "react";
import { ScrollView, StyleSheet } from "react-native";
import { shadow } from "@/design/shadow";
import { useTheme } from "@/design/theme/useTheme";
import { usePaywallHeights } from "./paywallSizes";

/** Grows upwards from the middle of the pop-over, and scrolls when its text is too large. */
export function PaywallCard({ width, children }: { width: number; children: ReactNode }) {
  const { inset1 } = useTheme().mainTheme.colors;
  const { card: maxHeight, cardBottom: bottom } = usePaywallHeights();
  return (
    <ScrollView style={[styles.card, { width, maxHeight, bottom, backgroundColor: inset1 }]}>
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
    alignSelf: "center",
    flexGrow: 0,
  },
});
