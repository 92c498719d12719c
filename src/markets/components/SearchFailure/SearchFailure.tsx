import { StyleSheet } from "react-native";
import { useOnline } from "@/core/useOnline";
import { GeneralError } from "@/design/components/errors/GeneralError";
import { OfflineError } from "@/design/components/errors/OfflineError";
import { Metrics } from "@/design/metrics";

/** In place of what a search would have found. */
export function SearchFailure({ onRetry }: { onRetry: () => void }) {
  const Failure = useOnline() ? GeneralError : OfflineError;
  return <Failure onActionPress={onRetry} style={styles.top} />;
}

// The keyboard covers the middle of the page.
const styles = StyleSheet.create({
  top: { justifyContent: "flex-start", paddingTop: Metrics.margins.xlarge },
});
