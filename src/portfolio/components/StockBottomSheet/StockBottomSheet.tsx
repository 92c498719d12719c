/** The reader's transactions in an issue that the default portfolio holds; draws nothing yet. */
export function StockBottomSheet(_props: { stockUrn: string }) {
  return null;
}
