import { i18n } from "../../texts/i18n";
import { Icons } from "../../theme/icons";
import { DefaultError, type DefaultErrorProps } from "./DefaultError";

/** Renders the error message for a request that got no response. */
export function OfflineError(props: DefaultErrorProps) {
  return (
    <DefaultError
      {...props}
      icon={Icons.NoWifi}
      description={i18n.t("errors.offline.description")}
      action={i18n.t("errors.offline.action")}
    />
  );
}
