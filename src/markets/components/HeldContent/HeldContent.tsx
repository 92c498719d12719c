import type { ReactNode } from "react";
import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import type { Load } from "@/core/load/useLoad";
import { LoadStatus } from "@/design/components/errors/LoadStatus";
import { HideableView } from "@/platform/views/hidden/Hideable";

type HeldContentProps = {
  load: Load;
  skeleton?: ReactNode;
  /** The style of the view with the loader or the message. */
  statusStyle?: StyleProp<ViewStyle>;
  children: ReactNode;
};

/**
 * Hides a market screen's content until its data is ready, but keeps the content mounted so that
 * its scroll position survives.
 */
export function HeldContent({ load, skeleton, statusStyle, children }: HeldContentProps) {
  const isReady = load.state === "ready";
  return (
    <View style={styles.page}>
      <HideableView hidden={!isReady} style={styles.page}>
        {children}
      </HideableView>
      {!isReady && (
        <View style={[StyleSheet.absoluteFill, statusStyle]}>
          <LoadStatus load={load} skeleton={skeleton} />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, overflow: "hidden" } });
