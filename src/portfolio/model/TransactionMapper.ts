import { copyTexts } from "@/core/mapping/copyTexts";
import { Mapper } from "@/core/mapping/Mapper";
import type { Json } from "@/core/mapping/optional";
import { copyObjectProperties } from "@/core/mapping/properties";
import { PortfolioApiKeys } from "./PortfolioApiKeys";
import { readUrn } from "./readUrn";
import {
  type HistoryTransaction,
  type Transaction,
  type TransactionIssue,
  TransactionType,
} from "./Transaction";

const { Transaction: keys, TransactionIssue: issueKeys } = PortfolioApiKeys;
const {
  urn: _urn,
  createdOn,
  name,
  currency,
  issueUrn,
  ...figureKeys
} = PortfolioApiKeys.HistoryTransaction;

/** Throws for an invalid date-time, because a transaction without a date would be misleading. */
const toUtc = (time: unknown) => new Date(String(time)).toISOString();

const pick = (json: Json, names: readonly string[]) => copyObjectProperties(json, [], names);

/** Picks the named fields of a JSON object, leaving out those that are null or an empty string. */
const pickFilled = (json: Json, names: readonly string[]) =>
  pick(
    json,
    names.filter((name) => json[name] !== null && json[name] !== ""),
  );

/** Throws for a figure that is no number, because a trade with a wrong figure would be misleading. */
function pickFigures(json: Json, names: readonly string[]) {
  const figures = pickFilled(json, names);
  const isOdd = Object.values(figures).some((figure) => typeof figure !== "number");
  if (isOdd) throw new Error("A figure of the transaction is no number");
  return figures;
}

export const HistoryTransactionMapper = new Mapper<HistoryTransaction>(
  "HistoryTransactionMapper",
  (json) => ({
    urn: readUrn(json),
    ...copyTexts(json, [], [name, currency, issueUrn]),
    ...pickFigures(json, Object.values(figureKeys)),
    createdOn: toUtc(json[createdOn]),
  }),
  true,
);

export const TransactionIssueMapper = new Mapper<TransactionIssue>(
  "TransactionIssueMapper",
  (json) => ({
    ...pick(json, [issueKeys.urn, issueKeys.fullName, issueKeys.shortName]),
    ...pickFilled(json, [issueKeys.currency, issueKeys.investor]),
  }),
);

export const TransactionMapper = new Mapper<Transaction>(
  "TransactionMapper",
  (json) => ({
    ...pick(json, [
      keys.urn,
      keys.amount,
      keys.status,
      keys.commission,
      keys.dividend,
      keys.purchaseCurrencyExchangeRate,
      keys.purchaseExchangeRate,
      keys.transactionValue,
    ]),
    ...pickFilled(json, [
      keys.currency,
      keys.currentValue,
      keys.note,
      keys.yield,
      keys.yieldPercentage,
    ]),
    type: json[keys.type] || TransactionType.BUY,
    transactionOn: toUtc(json[keys.transactionOn]),
    issue: json[keys.issue] ? TransactionIssueMapper.map(json[keys.issue], true) : undefined,
  }),
  true,
);
