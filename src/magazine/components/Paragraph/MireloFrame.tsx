import { StyleSheet, View, type ViewProps } from "react-native";
import { Metrics } from "@/design/metrics";
import { readableColumn } from "@/design/readableColumn";

type MireloFrameProps = ViewProps & {
  /** On phones it reaches from edge to edge. */
  isWide?: boolean;
};

/** The column in which the magazine's paragraphs stand. */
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
