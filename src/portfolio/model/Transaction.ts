import type { LanguageList } from "@/content/model/LanguageList";

export enum TransactionType {
  BUY = 1,
  SELL = 2,
}

export enum TransactionStatus {
  SENT_TO_MARKET = 1,
  EXECUTED = 2,
  SENT_TO_MARKET_RESOLVED = 3,
  DELETED = 4,
}

export enum HistoryTransactionType {
  CASH_DEBIT = 1,
  CASH_CREDIT = 2,
  ISSUE_DIVIDEND = 3,
  ISSUE_BUY = 4,
  ISSUE_SELL = 5,
}

export type TransactionIssue = {
  urn: string;
  currency?: string;
  fullName?: LanguageList;
  shortName?: LanguageList;
  investor?: unknown;
};

export type Transaction = {
  urn: string;
  amount: number;
  status: TransactionStatus;
  commission: number;
  dividend: number;
  purchaseCurrencyExchangeRate: number;
  /** The purchase price of one unit of the security. */
  purchaseExchangeRate: number;
  transactionValue: number;
  currency?: string;
  currentValue?: number;
  note?: string;
  yield?: number;
  yieldPercentage?: number;
  type: TransactionType;
  /** The date and time of the transaction, in UTC. */
  transactionOn: string;
  issue?: TransactionIssue;
};

/** One entry in the transaction history of a security in a portfolio. */
export type HistoryTransaction = {
  urn: string;
  /** The date and time of the transaction, in UTC. */
  createdOn: string;
  name?: string;
  type: HistoryTransactionType;
  amount?: number;
  commission?: number;
  /** The currency of the transaction's unit price and total. */
  currency?: string;
  currentValue?: number;
  /** The price of one unit of the traded security. */
  price?: number;
  total?: number;
  status?: number;
  yield?: number;
  yieldPercentage?: number;
  issueUrn?: string;
};

export const isHistoryTransaction = (
  transaction: Transaction | HistoryTransaction,
): transaction is HistoryTransaction => "createdOn" in transaction;
