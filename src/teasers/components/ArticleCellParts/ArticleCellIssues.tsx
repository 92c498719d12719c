import { StyleSheet, View } from "react-native";
import { Metrics } from "@/design/metrics";
import { useArticleCellContext } from "./ArticleCellContext";
import { Issue } from "./Issue";

const MOST_ISSUES = 5;

export function ArticleCellIssues() {
  const issues = useArticleCellContext()?.article?.embedded?.issues;
  if (!issues?.length) return null;
  return (
    <View style={styles.row}>
      {issues.slice(0, MOST_ISSUES).map((issue) => (
        <Issue key={issue.urn} issue={issue} />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: "row",
    flexWrap: "wrap",
    gap: Metrics.margins.xsmall,
    marginTop: Metrics.margins.xsmall,
  },
});
