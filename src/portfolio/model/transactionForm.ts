import { endOfToday } from "date-fns/endOfToday";
import { isSameDay } from "date-fns/isSameDay";
import { i18n } from "@/design/texts/i18n";
import type { TransactionType } from "./Transaction";

export type TransactionFormValues = {
  /** The price of one unit of the traded security, in that security's currency. */
  price: number;
  quantity: number;
  date: Date;
};

/** The values of the transaction form in the server's format. */
export type ChangedTransaction = {
  issueUrn: string;
  /** The number of units bought or sold. */
  amount: number;
  /** The date and time of the transaction, in UTC. */
  createdOn: string;
  /** The price of one unit of the traded security. */
  issueExchangeRate: number;
};

export type NewTransaction = ChangedTransaction & { type: TransactionType };

export const toNewTransaction = (
  issueUrn: string,
  type: TransactionType,
  { price, quantity, date }: TransactionFormValues,
): NewTransaction => ({
  issueUrn,
  type,
  amount: quantity,
  createdOn: date.toISOString(),
  issueExchangeRate: price,
});

export const toChangedTransaction = (
  issueUrn: string,
  { price, quantity, date }: TransactionFormValues,
): ChangedTransaction => ({
  issueUrn,
  amount: quantity,
  issueExchangeRate: price,
  createdOn: date.toISOString(),
});

/** Whether a price consists of digits with at most two decimals. */
const maxDigitsAfterDecimal = (price: number) => /^\d+(\.\d{1,2})?$/.test(String(price));
const LOWEST_PRICE = 0.01;
/** Above this price a JavaScript number can no longer represent every cent. */
const HIGHEST_PRICE = Number.MAX_SAFE_INTEGER / 100;
/** A transaction year before this one is taken for a typing error, such as "25" for 2025. */
const FIRST_YEAR = 1900;

/**
 * Each validation rule of the transaction form returns an error message, or undefined for a valid
 * value. NaN means non-numeric input.
 */
export const transactionRules = {
  price: (price?: number): string | undefined => {
    if (price === undefined) return i18n.t("wallet.transaction.price.required");
    const isPrice = price >= LOWEST_PRICE && price <= HIGHEST_PRICE && maxDigitsAfterDecimal(price);
    return isPrice ? undefined : i18n.t("wallet.transaction.price.invalid");
  },
  quantity: (quantity?: number): string | undefined => {
    if (quantity === undefined) return i18n.t("wallet.transaction.quantity.required");
    const isCount = quantity >= 1 && Number.isSafeInteger(quantity);
    return isCount ? undefined : i18n.t("wallet.transaction.quantity.invalid");
  },
  date: (date: Date): string | undefined => {
    const isPossible = date.getFullYear() >= FIRST_YEAR && date <= endOfToday();
    return isPossible ? undefined : i18n.t("wallet.transaction.date.invalid");
  },
};

/**
 * Rounds a price to two decimals like the display, so that a market price passes the transaction
 * form's validation.
 */
export const toPrice = (value: number): number => Number(value.toFixed(2));

/**
 * Combines the date of `day` with the clock time of `time`. If the result is later today, the
 * current time is returned instead.
 */
export function moveToDay(time: Date, day: Date, now = new Date()): Date {
  const moved = new Date(day);
  moved.setHours(time.getHours(), time.getMinutes(), time.getSeconds(), time.getMilliseconds());
  return moved > now && isSameDay(moved, now) ? now : moved;
}
