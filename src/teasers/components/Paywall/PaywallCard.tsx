import type { ReactNode } from "react";
import { ScrollView, StyleSheet, View } from "react-native";
import { shadow } from "@/design/shadow";
import { useTheme } from "@/design/theme/useTheme";
import { cardPlace } from "./paywallSizes";

/**
 * The card with the paywall's login prompt or subscription offer. It grows upwards with its content
 * and scrolls when the content does not fit.
 */
export function PaywallCard({ width, children }: { width: number; children: ReactNode }) {
  const { inset1 } = useTheme().mainTheme.colors;
  return (
    <ScrollView style={[styles.card, { width, backgroundColor: inset1 }]}>
      {/* The paywall replaces an article that the reader has just opened, so it announces itself. */}
      <View role="alert">{children}</View>
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  card: {
    ...shadow,
    ...cardPlace,
    // A shadow separates the paywall card from a background of the same colour.
    shadowOpacity: 0.3,
    shadowRadius: 16,
    elevation: 8,
    position: "absolute",
    alignSelf: "center",
    flexGrow: 0,
  },
});
