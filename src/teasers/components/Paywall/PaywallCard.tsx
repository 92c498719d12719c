import type { ReactNode } from "react";
import { ScrollView, StyleSheet } from "react-native";
import { shadow } from "@/design/shadow";
import { useTheme } from "@/design/theme/useTheme";
import { usePaywallHeights } from "./paywallSizes";

/** The paywall's card grows upwards from the middle of the bottom panel and scrolls on overflow. */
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
    // The shadow separates the card from a background of the same colour.
    shadowOpacity: 0.3,
    shadowRadius: 16,
    elevation: 8,
    position: "absolute",
    alignSelf: "center",
    flexGrow: 0,
  },
});
