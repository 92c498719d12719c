import { StyleSheet } from "react-native";
import { useSelector } from "react-redux";
import type { StockMarketIssue } from "@/content/model/issue/StockMarketIssue";
import { selectUserIsLoggedIn } from "@/core/state/user";
import { Toolbar } from "@/design/components/Toolbar/Toolbar";
import { Metrics } from "@/design/metrics";
import { StockTestIds } from "@/design/testIds/stock";
import { getStockMarketName } from "../../model/getStockMarketName";
import { InstrumentType } from "../../model/InstrumentType";
import { useWatchlistStar } from "./useWatchlistStar";

const followable: readonly (string | undefined)[] = Object.values(InstrumentType);

/** Renders the header of a security's page with its name and watchlist star. */
export function StockHeader({ stockMarketIssue }: { stockMarketIssue: StockMarketIssue }) {
  const { urn, ticker, fullName, instrumentType } = stockMarketIssue;
  const star = useWatchlistStar(urn);
  const canFollow = useSelector(selectUserIsLoggedIn) && followable.includes(instrumentType);
  return (
    <Toolbar
      title={getStockMarketName(ticker, fullName)}
      alignTitle="start"
      rightButtons={canFollow ? [star] : []}
      showShadow={false}
      buttonStyle={styles.button}
      headerContent={styles.content}
      testID={StockTestIds.header.toolbar}
    />
  );
}

const { base, small, xsmall } = Metrics.margins;
const BUTTON_HEIGHT = Metrics.icons.medium + small;

const styles = StyleSheet.create({
  content: { minHeight: BUTTON_HEIGHT + 2 * xsmall, paddingVertical: xsmall, paddingLeft: base },
  button: { height: BUTTON_HEIGHT, paddingVertical: 0 },
});
