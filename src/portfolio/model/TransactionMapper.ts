import { Mapper } from "@/core/mapping/Mapper";
import type { Json } from "@/core/mapping/optional";
import { copyObjectProperties } from "@/core/mapping/properties";
import { PortfolioApiKeys } from "./PortfolioApiKeys";
import {
  type HistoryTransaction,
  type Transaction,
  type TransactionIssue,
  TransactionType,
} from "./Transaction";

const {
  Transaction: keys,
  TransactionIssue: issueKeys,
  HistoryTransaction: historyKeys,
} = PortfolioApiKeys;

/** Throws for an invalid date-time, because a transaction without a date would be misleading. */
const toUtc = (time: unknown) => new Date(String(time)).toISOString();

const pick = (json: Json, names: readonly string[]) => copyObjectProperties(json, [], names);

/** Picks the named fields of a JSON object, leaving out those that are null or an empty string. */
const pickFilled = (json: Json, names: readonly string[]) =>
  pick(
    json,
    names.filter((name) => json[name] !== null && json[name] !== ""),
  );

const historyFields = Object.values(historyKeys).filter((key) => key !== historyKeys.createdOn);

export const HistoryTransactionMapper = new Mapper<HistoryTransaction>(
  "HistoryTransactionMapper",
  (json) => ({
    ...pickFilled(json, historyFields),
    createdOn: toUtc(json[historyKeys.createdOn]),
  }),
  true,
);

const TransactionIssueMapper = new Mapper<TransactionIssue>("TransactionIssueMapper", (json) => ({
  ...pick(json, [issueKeys.urn, issueKeys.fullName, issueKeys.shortName]),
  ...pickFilled(json, [issueKeys.currency, issueKeys.investor]),
}));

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
