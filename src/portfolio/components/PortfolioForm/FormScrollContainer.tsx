import { KeyboardAvoidingView, ScrollView, type ScrollViewProps, StyleSheet } from "react-native";
import { Metrics } from "@/design/metrics";
import { os } from "@/platform/system/device/os";

/** Scrolls a form clear of the keyboard, whose first tap already reaches the controls. */
export function FormScrollContainer(scroller: ScrollViewProps) {
  return (
    <KeyboardAvoidingView
      behavior={os === "ios" ? "padding" : undefined}
      keyboardVerticalOffset={Metrics.margins.large}
      style={styles.page}
    >
      <ScrollView keyboardShouldPersistTaps="handled" {...scroller} />
    </KeyboardAvoidingView>
  );
}

const styles = StyleSheet.create({ page: { flex: 1 } });
