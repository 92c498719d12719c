import { i18n } from "@/design/texts/i18n";

export type TransactionFormValues = {
  /** Of one unit, in the currency of the issue. */
  price: number;
  quantity: number;
  date: Date;
};

/** The same as the server takes it. */
export type ChangedTransaction = {
  issueUrn: string;
  /** Of units. */
  amount: number;
  /** A date-time in UTC. */
  createdOn: string;
  /** The price of one unit. */
  issueExchangeRate: number;
};

export const toTransaction = (
  issueUrn: string,
  { price, quantity, date }: TransactionFormValues,
): ChangedTransaction => ({
  issueUrn,
  amount: quantity,
  createdOn: date.toISOString(),
  issueExchangeRate: price,
});

/** Digits and at most two decimals, as nothing else is a price. */
const PRICE = /^\d+(\.\d{1,2})?$/;
const LOWEST_PRICE = 0.01;
/** Beyond this, a number no longer holds every cent. */
const HIGHEST_PRICE = Number.MAX_SAFE_INTEGER / 100;

/** What is wrong with a value, if anything is; NaN stands for a text that is no number. */
export const transactionRules = {
  price: (price?: number): string | undefined => {
    if (price === undefined) return i18n.t("wallet.transaction.price.required");
    const isPrice = price >= LOWEST_PRICE && price <= HIGHEST_PRICE && PRICE.test(String(price));
    return isPrice ? undefined : i18n.t("wallet.transaction.price.invalid");
  },
  quantity: (quantity?: number): string | undefined => {
    if (quantity === undefined) return i18n.t("wallet.transaction.quantity.required");
    const isCount = quantity >= 1 && Number.isSafeInteger(quantity);
    return isCount ? undefined : i18n.t("wallet.transaction.quantity.invalid");
  },
};

/** As amounts are shown, so that a price from the market is one that the form takes. */
export const toPrice = (value: number): number => Number(value.toFixed(2));

/**
 * Now, or when the last trade took place: the clock may have been wrong for one of them, and nothing
 * is sold before it was bought.
 */
export function timeOfNextTrade(lastTrade?: string, now = new Date()): Date {
  const last = new Date(lastTrade ?? now);
  return last > now ? last : now;
}

/** The picked day at the time that was set before, which must have come by now. */
export function moveToDay(time: Date, day: Date, now = new Date()): Date {
  const moved = new Date(day);
  moved.setHours(time.getHours(), time.getMinutes(), time.getSeconds(), time.getMilliseconds());
  return moved > now ? now : moved;
}
