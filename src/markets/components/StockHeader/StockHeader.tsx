import { StyleSheet } from "react-native";
import { useSelector } from "react-redux";
import type { StockMarketIssue } from "@/content/model/issue/StockMarketIssue";
import { selectUserIsLoggedIn } from "@/core/state/user";
import { Toolbar } from "@/design/components/Toolbar/Toolbar";
import { Metrics } from "@/design/metrics";
import { StockTestIds } from "@/design/testIds/stock";
import { getStockMarketName } from "../../model/getStockMarketName";
import { InstrumentType } from "../../model/InstrumentType";
import type { IssueValue } from "../../model/IssueValue";
import { StockValueHeader } from "./StockValueHeader";
import { useWatchlistStar } from "./useWatchlistStar";

const followable: readonly (string | undefined)[] = Object.values(InstrumentType);

type StockHeaderProps = { stockMarketIssue: StockMarketIssue; quote?: IssueValue };

/** Renders the header of a security's page with its name, watchlist star and live price. */
export function StockHeader({ stockMarketIssue, quote }: StockHeaderProps) {
  const { urn, ticker, fullName, instrumentType, values } = stockMarketIssue;
  const star = useWatchlistStar(urn);
  const canFollow = useSelector(selectUserIsLoggedIn) && followable.includes(instrumentType);
  // The header shows the newer of two prices: the polled quote or the price in the security's
  // details. The polled quote can be days old while the quote service is down.
  const isQuoteOlder = Date.parse(quote?.updatedOn ?? "") < Date.parse(values.updatedOn ?? "");
  const { lastPrice, dayChangePercentage } = quote && !isQuoteOlder ? quote : values;
  return (
    <>
      <Toolbar
        title={getStockMarketName(ticker, fullName)}
        alignTitle="start"
        rightButtons={canFollow ? [star] : []}
        showShadow={false}
        buttonStyle={styles.button}
        headerContent={styles.content}
        testID={StockTestIds.header.toolbar}
      />
      <StockValueHeader
        lastPrice={lastPrice}
        currency={instrumentType === InstrumentType.IND ? undefined : quote?.currency}
        dayChangePercentage={dayChangePercentage}
      />
    </>
  );
}

const { base, small, xsmall } = Metrics.margins;
const BUTTON_HEIGHT = Metrics.icons.medium + small;

const styles = StyleSheet.create({
  content: { minHeight: BUTTON_HEIGHT + 2 * xsmall, paddingVertical: xsmall, paddingLeft: base },
  button: { height: BUTTON_HEIGHT, paddingVertical: 0 },
});
