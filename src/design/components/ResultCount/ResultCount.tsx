import { StyleSheet } from "react-native";
import { spoken } from "../../texts/spoken";
import { StyledText } from "../StyledText/StyledText";

/** Tells screen readers that a search has an answer, and how many results it found. */
export const ResultCount = ({ total }: { total: number }) => (
  <StyledText role="status" selectable={false} style={styles.unseen}>
    {`${spoken("resultCount")}: ${total}`}
  </StyledText>
);

const styles = StyleSheet.create({
  unseen: { position: "absolute", width: 1, height: 1, overflow: "hidden" },
});
