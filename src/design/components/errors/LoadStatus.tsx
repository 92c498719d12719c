import type { ComponentType, ReactNode } from "react";
import type { StyleProp, ViewStyle } from "react-native";
import type { Load } from "@/core/load/useLoad";
import { i18n } from "../../texts/i18n";
import { Icons } from "../../theme/icons";
import { Loader } from "../Loader/Loader";
import { OfflineMessageBox } from "../OfflineMessageBox/OfflineMessageBox";
import { DefaultError, type DefaultErrorProps } from "./DefaultError";
import { GeneralError } from "./GeneralError";
import { OfflineError } from "./OfflineError";

type FailureProps = DefaultErrorProps & { isOffline: boolean; onActionPress: () => void };

const LoadError = ({ isOffline, ...error }: FailureProps) =>
  isOffline ? <OfflineError {...error} /> : <GeneralError {...error} />;

type LoadStatusProps = {
  load: Load;
  /** What is shown while loading, in place of the spinner. */
  skeleton?: ReactNode;
  /** What an answer without content says. Without this text such an answer counts as a failure. */
  emptyText?: string;
  /** Renders the failure in a look of the screen's own. */
  Failure?: ComponentType<FailureProps>;
  errorCode?: string;
  /** The style of the message. */
  style?: StyleProp<ViewStyle>;
};

/**
 * Renders what a load has come to. Without content it takes the content's place. Beside content it
 * renders a box at the bottom that says why nothing newer comes, or nothing when all is well.
 */
export function LoadStatus({
  load: { state, failure, retry },
  skeleton = <Loader />,
  emptyText,
  Failure = LoadError,
  ...message
}: LoadStatusProps) {
  if (state === "loading") return skeleton;
  if (state === "ready") {
    const text = failure === "failed" ? i18n.t("errors.general.description") : undefined;
    return failure ? <OfflineMessageBox onRefresh={retry} failure={text} /> : null;
  }
  if (state === "empty" && emptyText) {
    return (
      <DefaultError
        {...message}
        icon={Icons.Globe}
        description={emptyText}
        action={i18n.t("errors.general.action")}
        onActionPress={retry}
      />
    );
  }
  return <Failure {...message} isOffline={failure === "noAnswer"} onActionPress={retry} />;
}
