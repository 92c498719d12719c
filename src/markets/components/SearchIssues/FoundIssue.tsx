import type { ComponentProps } from "react";
import { StyleSheet, View } from "react-native";
import { IssueListItem } from "../IssueListItem/IssueListItem";
import { WatchlistToggle } from "./WatchlistToggle";

type FoundIssueProps = ComponentProps<typeof IssueListItem> & { canFollow: boolean };

/** An issue that the reader may have looked for, with a button that follows it. */
export function FoundIssue({ canFollow, ...issue }: FoundIssueProps) {
  const { urn, name, index, testID = "" } = issue;
  return (
    <View style={styles.row}>
      <View style={styles.issue}>
        <IssueListItem {...issue} />
      </View>
      {canFollow && <WatchlistToggle urn={urn} name={name} index={index} testID={testID} />}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center" },
  issue: { flex: 1 },
});
