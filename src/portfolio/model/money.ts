import { valuta } from "@/design/formats/numbers";

/** Formats an amount of money, or returns a dash if the amount is missing. */
export const amountText = (
  amount: number | undefined,
  currency?: string,
  masked = false,
): string => (amount === undefined ? "-" : valuta(amount, currency, masked));

/** Rounds to cents in the same way as the display, so that the amounts on screen add up. */
const toCents = (amount: number | undefined) => Math.round(Number((amount ?? 0).toFixed(2)) * 100);

/** Sums amounts in whole cents to avoid floating-point errors. A missing amount counts as 0. */
export const sumAmounts = (amounts: readonly (number | undefined)[]): number =>
  amounts.reduce<number>((cents, amount) => cents + toCents(amount), 0) / 100;

/** Returns the difference between two prices, rounded to remove floating-point errors. */
export const getPriceChange = (price?: number, before?: number): number | undefined =>
  price === undefined || before === undefined ? undefined : Number((price - before).toFixed(6));
