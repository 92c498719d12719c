import { i18n } from "../../texts/i18n";
import { Icons } from "../../theme/icons";
import { DefaultError, type DefaultErrorProps } from "./DefaultError";

/** Renders the error message for a request that got an error response. */
export function GeneralError(props: DefaultErrorProps) {
  return (
    <DefaultError
      {...props}
      largeIcon
      icon={Icons.Warning}
      description={i18n.t("errors.general.description")}
      action={props.action || i18n.t("errors.general.action")}
    />
  );
}
