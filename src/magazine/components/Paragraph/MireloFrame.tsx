import { StyleSheet, View, type ViewProps } from "react-native";
import { Metrics } from "@/design/metrics";
import { readableColumn } from "@/design/readableColumn";

type MireloFrameProps = ViewProps & {
  /** Whether the paragraph spans the full screen width on phones. */
  isWide?: boolean;
};

/** The column that sets the width and margins of a magazine paragraph. */
export const MireloFrame = ({ isWide = false, style, ...view }: MireloFrameProps) => (
  <View {...view} style={[styles.frame, !isWide && styles.inset, style]} />
);

const styles = StyleSheet.create({
  frame: {
    ...readableColumn,
    marginBottom: Metrics.margins.large,
  },
  inset: { paddingHorizontal: Metrics.phoneContentMargin },
});
