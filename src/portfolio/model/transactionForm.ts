import { endOfToday } from "date-fns/endOfToday";
import { isSameDay } from "date-fns/isSameDay";
import { i18n } from "@/design/texts/i18n";
import type { TransactionType } from "./Transaction";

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

/** Digits and at most two decimals, as nothing else is a price. */
const PRICE = /^\d+(\.\d{1,2})?$/;
const LOWEST_PRICE = 0.01;
/** Beyond this, a number no longer holds every cent. */
const HIGHEST_PRICE = Number.MAX_SAFE_INTEGER / 100;
/** An earlier year is a typing error, such as "25" for 2025. */
const FIRST_YEAR = 1900;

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
  date: (date: Date): string | undefined => {
    const isPossible = date.getFullYear() >= FIRST_YEAR && date <= endOfToday();
    return isPossible ? undefined : i18n.t("wallet.transaction.date.invalid");
  },
};

/** As amounts are shown, so that a price from the market is one that the form takes. */
export const toPrice = (value: number): number => Number(value.toFixed(2));

/** The picked day at the given time of day; if that is later today, the present moment. */
export function moveToDay(time: Date, day: Date, now = new Date()): Date {
  const moved = new Date(day);
  moved.setHours(time.getHours(), time.getMinutes(), time.getSeconds(), time.getMilliseconds());
  return moved > now && isSameDay(moved, now) ? now : moved;
}
