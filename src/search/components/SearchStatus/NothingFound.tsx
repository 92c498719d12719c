import { StyleSheet } from "react-native";
import { StyledText } from "@/design/components/StyledText/StyledText";
import { Metrics } from "@/design/metrics";
import { i18n } from "@/design/texts/i18n";
import { FontClass } from "@/design/theme/FontClass";

/** Renders the message for a search without results. */
export const NothingFound = ({ testID }: { testID: string }) => (
  <StyledText role="status" fontClass={FontClass.UiBody2} style={styles.text} testID={testID}>
    {i18n.t("search.noresult")}
  </StyledText>
);

const styles = StyleSheet.create({
  text: { margin: Metrics.baseMargin, textAlign: "center" },
});
