import type { ReactNode } from "react";
import { StyleSheet } from "react-native";
import type { Load } from "@/core/load/useLoad";
import { LoadStatus } from "@/design/components/errors/LoadStatus";
import { Metrics } from "@/design/metrics";

/**
 * Renders a search's loading or error state at the top of the page, because the keyboard covers the
 * middle.
 */
export const SearchStatus = (props: { load: Load; skeleton?: ReactNode }) => (
  <LoadStatus {...props} style={styles.top} />
);

const styles = StyleSheet.create({
  top: { justifyContent: "flex-start", paddingTop: Metrics.margins.xlarge },
});
