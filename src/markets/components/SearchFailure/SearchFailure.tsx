import { StyleSheet } from "react-native";
import { useOnline } from "@/core/useOnline";
import { LoadError } from "@/design/components/errors/LoadError";
import { Metrics } from "@/design/metrics";

/** In place of what a search would have found. */
export const SearchFailure = ({ onRetry }: { onRetry: () => void }) => (
  <LoadError isOffline={!useOnline()} onActionPress={onRetry} style={styles.top} />
);

// The keyboard covers the middle of the page.
const styles = StyleSheet.create({
  top: { justifyContent: "flex-start", paddingTop: Metrics.margins.xlarge },
});
