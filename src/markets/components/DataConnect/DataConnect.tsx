import type { FundsBlock } from "@/content/model/issue/Fund";

/** The funds that invest in what an article or a stock is about; draws nothing yet. */
export function DataConnect(_props: { items: FundsBlock }) {
  return null;
}
