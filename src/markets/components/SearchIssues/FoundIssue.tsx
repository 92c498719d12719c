import type { ComponentProps } from "react";
import { StyleSheet, View } from "react-native";
import { IssueListItem } from "../IssueListItem/IssueListItem";
import { WatchlistToggle } from "./WatchlistToggle";

type FoundIssueProps = ComponentProps<typeof IssueListItem> & { canFollow: boolean };

/** Renders a search result with a button that adds the security to the watchlist. */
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
