import { i18n } from "../../texts/i18n";
import { Icons } from "../../theme/icons";
import { DefaultError, type DefaultErrorProps } from "./DefaultError";

/** After a failed load that did get an answer. */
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
