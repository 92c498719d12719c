import { StyleSheet } from "react-native";
import { Metrics } from "../../metrics";
import { TestIds } from "../../testIds/kit";
import { i18n } from "../../texts/i18n";
import type { IconName } from "../../theme/icons";
import { EmptyState } from "../EmptyState/EmptyState";

type AccessDeniedErrorProps = {
  /** The name of the page that the reader may not open, shown in the "access denied" message. */
  page: string;
  title?: string;
  icon?: IconName;
  onActionPress?: () => void;
};

export function AccessDeniedError({ page, title, icon, onActionPress }: AccessDeniedErrorProps) {
  return (
    <EmptyState
      title={title}
      description={i18n.t("errors.accessDenied.description", { page })}
      iconName={icon}
      iconSize={70}
      opacity={0.4}
      buttonText={i18n.t("errors.accessDenied.action")}
      onButtonPress={onActionPress}
      style={styles.box}
      testID={TestIds.newspaper.accessDenied}
    />
  );
}

const styles = StyleSheet.create({
  box: { flex: 1, justifyContent: "center", paddingHorizontal: 2 * Metrics.margins.xlarge },
});
