import { StyleSheet, View } from "react-native";
import { isUnanswered } from "@/core/request/sendRequest";
import { GeneralError } from "@/design/components/errors/GeneralError";
import { OfflineError } from "@/design/components/errors/OfflineError";
import { useTheme } from "@/design/theme/useTheme";
import { ArticleCellSkeletonLoader } from "@/teasers/components/ArticleCellSkeletonLoader/ArticleCellSkeletonLoader";

const ROWS = ["a", "b", "c", "d", "e", "f", "g", "h", "i", "j"];

type PersonalListStartProps = {
  /** Why the first load failed. */
  error: unknown;
  /** The load waits for a network. */
  isPaused: boolean;
  onRetry: () => unknown;
};

/** Stands for a list of the reader's of which nothing has come yet. */
export function PersonalListStart({ error, isPaused, onRetry }: PersonalListStartProps) {
  const { screen } = useTheme().mainTheme.colors;
  if (isPaused || isUnanswered(error)) return <OfflineError onActionPress={onRetry} />;
  if (error) return <GeneralError onActionPress={onRetry} />;
  return (
    <View style={[styles.page, { backgroundColor: screen }]}>
      {ROWS.map((key) => (
        <ArticleCellSkeletonLoader key={key} />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, overflow: "hidden" } });
