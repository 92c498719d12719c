import { StockProgression } from "@/content/model/issue/StockProgression";
import { MarketConfig } from "@/core/config/marketConfig";
import { Colors } from "@/design/theme/colors";
import { Icons } from "@/design/theme/icons";
import type { Theme } from "@/design/theme/themes";

const boundary = MarketConfig.percentageBoundary;

export function getStockColor(progression: StockProgression, theme?: Theme): string {
  // The magazine's theme has no `red` or `textPrimary` colour, so default colours are used there.
  const colors = theme && "red" in theme.colors ? theme.colors : undefined;
  if (progression === StockProgression.DECREASE) return colors?.red ?? Colors.red;
  if (progression === StockProgression.INCREASE) return Colors.green;
  return colors?.textPrimary ?? Colors.gray_03;
}

/**
 * Returns the colour of a security in the ticker strip, which is the same in light and dark mode.
 */
export function getTickerColor(progression: StockProgression): string {
  if (progression === StockProgression.DECREASE) return Colors.red;
  if (progression === StockProgression.INCREASE) return Colors.green;
  return Colors.gray_02;
}

export function getStockIconName(progression: StockProgression) {
  if (progression === StockProgression.INCREASE) return Icons.ArrowUpward;
  if (progression === StockProgression.DECREASE) return Icons.ArrowDownward;
  return "";
}

// The functions below treat a day's price change that equals the threshold as a rise or a fall,
// whereas `getStockProgression` treats it as unchanged.

/** Returns the colour of a day change on a dark background. An unchanged price is white. */
export function getPercentageColor(dayChange = 0): string {
  if (dayChange <= -boundary) return Colors.market.decrease;
  if (dayChange >= boundary) return Colors.market.increase;
  return Colors.white;
}

export function getPercentageIconName(dayChange = 0) {
  if (dayChange <= -boundary) return Icons.ArrowDownward;
  if (dayChange >= boundary) return Icons.ArrowUpward;
  return "";
}
