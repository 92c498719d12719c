import { i18n } from "@/design/texts/i18n";

/** Returns the label of an ad slot from the server's translations, or "" if there is none. */
export const getAdvertisementLabel = (prefix: string, slot: string): string =>
  i18n.t(`${prefix}sl${slot.replace(/-\w*/g, "")}`, { defaultValue: "" });
