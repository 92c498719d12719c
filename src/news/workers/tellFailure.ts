import { isUnanswered } from "@/core/request/sendRequest";
import { i18n } from "@/design/texts/i18n";
import { showToast } from "@/design/toast";

/** A change that the screen takes back needs a word. */
export const tellFailure = (error: unknown): void =>
  showToast(
    i18n.t(isUnanswered(error) ? "errors.offline.description" : "errors.general.description"),
  );
