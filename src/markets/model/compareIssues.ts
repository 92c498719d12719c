import { getStockMarketName } from "./getStockMarketName";
import type { IssueValue } from "./IssueValue";

/** Highest day change first; an issue without one stands between the risen and the fallen. */
export const compareIssueValues = (one: IssueValue, other: IssueValue): number =>
  (other.dayChangePercentage ?? 0) - (one.dayChangePercentage ?? 0);

const nameOf = ({ ticker, fullName }: IssueValue) =>
  getStockMarketName(ticker, fullName).toLocaleLowerCase();

/** By the name that the reader sees. */
export const compareNameIssueValues = (one: IssueValue, other: IssueValue): number =>
  nameOf(one).localeCompare(nameOf(other));
