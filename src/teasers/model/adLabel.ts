import { i18n } from "@/design/texts/i18n";

/** What the server's texts call a place for ads; "" unless they name it. */
export const getAdvertisementLabel = (prefix: string, slot: string): string =>
  i18n.t(`${prefix}sl${slot.replace(/-\w*/g, "")}`, { defaultValue: "" });
