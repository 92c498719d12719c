import { isUnanswered } from "@/core/request/sendRequest";
import { useOnline } from "@/core/useOnline";
import { i18n } from "../../texts/i18n";
import { OfflineMessageBox } from "./OfflineMessageBox";

type FailureBoxProps = { error: unknown; onRefresh: () => unknown };

/** Says over a list that holds older content why nothing new comes; draws nothing when all is well. */
export function FailureBox({ error, onRefresh }: FailureBoxProps) {
  const isOnline = useOnline();
  if (isOnline && !error) return null;
  const isNetwork = !isOnline || isUnanswered(error);
  return (
    <OfflineMessageBox
      onRefresh={onRefresh}
      failure={isNetwork ? undefined : i18n.t("errors.general.description")}
    />
  );
}
