import { issues } from "./marketIssues.ts";

export enum TransactionKind {
  CASH_DEBIT = 1,
  CASH_CREDIT = 2,
  DIVIDEND = 3,
  BUY = 4,
  SELL = 5,
}

export interface SampleTransaction {
  id: number;
  issueId: number;
  kind: TransactionKind;
  amount: number;
  /** The price per share in a portfolio transaction, in the security's currency. */
  price: number;
  createdOn: string;
}

export interface SamplePortfolio {
  id: number;
  name: string;
  note: string;
  isDefault: boolean;
  transactions: SampleTransaction[];
}

const buy = (id: number, issueId: number, amount: number, price: number, day = "2025-03-14") => ({
  id,
  issueId,
  kind: TransactionKind.BUY,
  amount,
  price,
  createdOn: `${day}T09:30:00.000Z`,
});

/** Creates a sample purchase transaction for each of the first `count` sample shares. */
const oneOfEach = (firstId: number, count: number) =>
  issues
    .filter((issue) => issue.kind === "share")
    .slice(0, count)
    .map(({ id, price }, index) =>
      buy(
        firstId + index,
        id,
        2 + (index % 7) * 3,
        Number((price * (0.85 + (index % 5) / 12)).toFixed(2)),
      ),
    );

/**
 * The sample reader Noor starts with four portfolios: one with varied holdings, one with exactly
 * one page of holdings, one with round amounts, and an empty one.
 */
export const firstPortfolios = (): SamplePortfolio[] => [
  {
    id: 1,
    name: "Zomerhuis",
    note: "Voor het huis aan zee",
    isDefault: true,
    transactions: [
      buy(11, 102, 12, 318.45, "2024-11-05"),
      buy(12, 102, 4, 402.1),
      { ...buy(13, 102, 3, 431.2, "2025-09-22"), kind: TransactionKind.SELL },
      { ...buy(14, 102, 13, 1.85, "2025-05-30"), kind: TransactionKind.DIVIDEND },
      buy(15, 106, 40, 47.9),
      buy(16, 109, 25, 51.35),
      buy(17, 231, 6, 171.8),
      buy(18, 222, 110, 455.5),
    ],
  },
  { id: 2, name: "Wereldaandelen", note: "", isDefault: false, transactions: oneOfEach(100, 45) },
  { id: 3, name: "Club 20", note: "", isDefault: false, transactions: oneOfEach(200, 20) },
  { id: 4, name: "Rond", note: "", isDefault: false, transactions: [buy(301, 304, 4, 20)] },
  { id: 5, name: "Halve euro", note: "", isDefault: false, transactions: [buy(302, 305, 30, 9)] },
  { id: 6, name: "Later", note: "", isDefault: false, transactions: [] },
];
