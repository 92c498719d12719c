import { valuta } from "@/design/formats/numbers";

/** Like `valuta`, but a missing amount is a dash instead of zero. */
export const amountText = (
  amount: number | undefined,
  currency?: string,
  masked = false,
): string => (amount === undefined ? "-" : valuta(amount, currency, masked));

/** Rounded as the amount is shown: what stands on the screen adds up. */
const toCents = (amount: number | undefined) => Math.round(Number((amount ?? 0).toFixed(2)) * 100);

/** To the cent, as no sum of fractions is; a missing amount counts as nothing. */
export const sumAmounts = (amounts: readonly (number | undefined)[]): number =>
  amounts.reduce<number>((cents, amount) => cents + toCents(amount), 0) / 100;

/** How far a price has moved, without the dust that subtracting fractions leaves. */
export const getPriceChange = (price?: number, before?: number): number | undefined =>
  price === undefined || before === undefined ? undefined : Number((price - before).toFixed(6));
