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
 * The error boundary fallback for a screen that throws while rendering. A retry refetches the
 * cached lists and renders the screen again. The first error of an app session is retried
 * automatically, because corrupt cached data is the likeliest cause.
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
  // Without a timer: if its data is at fault, the screen fails for all readers, and each retry fetches all
  // their lists.
  useRecovery("refused", retry);
  return (
    <View style={[styles.fill, { backgroundColor: screen }]}>
      {isFirst ? <Loader /> : <GeneralError onActionPress={retry} />}
    </View>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
