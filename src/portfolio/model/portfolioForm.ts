import { i18n } from "@/design/texts/i18n";

/** What the reader decides of a portfolio. */
export type PortfolioFormValues = { name: string; description: string; isDefault: boolean };

/** The same as the server takes it. */
export type PortfolioSettings = { name: string; note: string; default: boolean };

export const toSettings = (values: PortfolioFormValues): PortfolioSettings => ({
  name: values.name,
  note: values.description,
  default: values.isDefault,
});

const checkCharacters = (text: string): string | undefined =>
  /[<>]/.test(text) ? i18n.t("wallet.form.error.invalidCharacters") : undefined;

/** What is wrong with a value, if anything is. */
export const portfolioRules = {
  name: (name: string): string | undefined =>
    name ? checkCharacters(name) : i18n.t("wallet.form.name.required"),
  description: checkCharacters,
};
