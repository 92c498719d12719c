import { StyleSheet, View } from "react-native";
import { refetchUnseenLists } from "@/core/http/queryClient";
import type { FallbackProps } from "@/design/components/ErrorBoundary/ErrorBoundary";
import { GeneralError } from "@/design/components/errors/GeneralError";
import { useTheme } from "@/design/theme/useTheme";

/** In place of a screen that fails to draw; it is tried again with newer lists. */
export function ScreenError({ resetErrorBoundary }: FallbackProps) {
  const { screen } = useTheme().mainTheme.colors;
  return (
    <View style={[styles.fill, { backgroundColor: screen }]}>
      <GeneralError onActionPress={() => refetchUnseenLists().then(resetErrorBoundary)} />
    </View>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
