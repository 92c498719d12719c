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
  /** The element to show instead of the spinner while loading. */
  skeleton?: ReactNode;
  /** The message for an empty response. Without it, an empty response is shown as a failure. */
  emptyText?: string;
  /** A custom component to render when loading has failed. */
  Failure?: ComponentType<FailureProps>;
  errorCode?: string;
  /** The style of the message shown when a screen is empty or has failed to load. */
  style?: StyleProp<ViewStyle>;
};

/**
 * Renders a screen's loading, empty or error state. While the screen has no data, that is a spinner
 * or a message. Once it has data, only a failed refresh is shown, in a box at the bottom.
 */
export function LoadStatus({
  load: { state, failure, retry },
  skeleton,
  emptyText,
  Failure = LoadError,
  ...message
}: LoadStatusProps) {
  if (state === "loading") return skeleton ?? <Loader />;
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
