import { useEffect, useState } from "react";
import { StyleSheet, View } from "react-native";
import { refetchUnseenLists } from "@/core/http/queryClient";
import { useRecovery } from "@/core/load/useRecovery";
import type { FallbackProps } from "@/design/components/ErrorBoundary/ErrorBoundary";
import { GeneralError } from "@/design/components/errors/GeneralError";
import { Loader } from "@/design/components/Loader/Loader";
import { useTheme } from "@/design/theme/useTheme";

let hasRetried = false;

/**
 * The fallback for a screen that fails to render; a retry first refetches the lists. The first
 * failure of an app run is retried at once, because a damaged cached list is its likeliest cause.
 */
export function ScreenError({ resetErrorBoundary }: FallbackProps) {
  const { screen } = useTheme().mainTheme.colors;
  const retry = () => refetchUnseenLists().then(resetErrorBoundary);
  const [isFirst] = useState(() => !hasRetried);
  useEffect(() => {
    if (!isFirst) return;
    hasRetried = true;
    refetchUnseenLists().then(resetErrorBoundary);
  }, [isFirst, resetErrorBoundary]);
  useRecovery("failed", retry);
  return (
    <View style={[styles.fill, { backgroundColor: screen }]}>
      {isFirst ? <Loader /> : <GeneralError onActionPress={retry} />}
    </View>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
