import { StyleSheet, View } from "react-native";
import type { Label as LabelRecord } from "@/content/model/article/Label";
import { Metrics } from "@/design/metrics";
import { Label } from "../Label/Label";
import { useArticleCellContext } from "./ArticleCellContext";

/** Removes a teaser's "weekend" badge, because its image already carries the weekend logo. */
function withoutWeekend(badges: readonly LabelRecord[]): LabelRecord[] {
  const weekend = badges.findIndex(({ labelText }) => labelText?.toLowerCase() === "weekend");
  return badges.filter((_, index) => index !== weekend);
}

export function ArticleCellBadges() {
  const cell = useArticleCellContext();
  const badges = withoutWeekend(cell?.article?.badges ?? []);
  if (!badges.length) return null;
  return (
    <View style={styles.row}>
      {badges.map((badge) => (
        <Label key={badge.labelText} label={badge} testID={cell?.testID} index={cell?.index} />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: "row",
    flexWrap: "wrap",
    gap: Metrics.margins.tiny,
    marginBottom: Metrics.margins.xsmall,
  },
});
