import { i18n } from "@/design/texts/i18n";

export type PortfolioFormValues = { name: string; description: string; isDefault: boolean };

const checkCharacters = (text: string): string | undefined =>
  /[<>]/.test(text) ? i18n.t("wallet.form.error.invalidCharacters") : undefined;

/** What is wrong with a value, if anything is. */
export const portfolioRules = {
  name: (name: string): string | undefined =>
    name ? checkCharacters(name) : i18n.t("wallet.form.name.required"),
  description: checkCharacters,
};
