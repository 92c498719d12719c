import { formatDate } from "../../formats/dates";
import { i18n } from "../../texts/i18n";

/** Returns the text that readers give to the helpdesk: the error's code and the current time. */
export const technicalReference = (errorCode: string): string =>
  `${i18n.t("errors.technicalReference")}:\n${errorCode}-${formatDate(new Date(), "yyMMddhhmm")}`;
