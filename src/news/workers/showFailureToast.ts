import { isUnanswered } from "@/core/request/sendRequest";
import { i18n } from "@/design/texts/i18n";
import { showToast } from "@/design/toast";

/** Shows a toast that explains why a change to a bookmark or keyword has failed. */
export const showFailureToast = (error: unknown): void =>
  showToast(
    i18n.t(isUnanswered(error) ? "errors.offline.description" : "errors.general.description"),
  );
