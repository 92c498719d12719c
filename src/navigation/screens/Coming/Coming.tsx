import { StyleSheet } from "react-native";
import { EmptyState } from "@/design/components/EmptyState/EmptyState";
import { Icons } from "@/design/theme/icons";
import { Screen } from "../../components/Screen/Screen";
import { comingText } from "./comingText";

/** Stands, honestly, where a page is still being made. */
export const Coming = () => (
  <EmptyState iconName={Icons.Clock} style={styles.fill} {...comingText()} />
);

export const ComingScreen = () => (
  <Screen>
    <Coming />
  </Screen>
);

const styles = StyleSheet.create({ fill: { flex: 1, justifyContent: "center" } });
