import { i18n } from "@/design/texts/i18n";

/** The values of the form that creates or edits a portfolio. */
export type PortfolioFormValues = { name: string; description: string; isDefault: boolean };

/** The values of the portfolio form in the server's format. */
export type PortfolioSettings = { name: string; note: string; default: boolean };

export const toSettings = (values: PortfolioFormValues): PortfolioSettings => ({
  name: values.name,
  note: values.description,
  default: values.isDefault,
});

const checkCharacters = (text: string): string | undefined =>
  /[<>]/.test(text) ? i18n.t("wallet.form.error.invalidCharacters") : undefined;

/** Each validation rule returns an error message, or undefined for a valid value. */
export const portfolioRules = {
  name: (name: string): string | undefined =>
    name ? checkCharacters(name) : i18n.t("wallet.form.name.required"),
  description: checkCharacters,
};
