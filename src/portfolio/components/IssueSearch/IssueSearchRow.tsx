import { StyleSheet, View } from "react-native";
import { StyledText } from "@/design/components/StyledText/StyledText";
import { Metrics } from "@/design/metrics";
import { FontClass } from "@/design/theme/FontClass";
import type { IssueValue } from "@/markets/model/IssueValue";
import { device } from "@/platform/system/device";
import { SwipeTouchableWithoutFeedback } from "@/teasers/components/SwipeTouchableWithoutFeedback/SwipeTouchableWithoutFeedback";
import { amountText } from "../../model/money";
import type { PortfolioSearchIssue } from "../../model/Portfolio";
import { PortfolioPerformance } from "../PortfolioPerformance/PortfolioPerformance";

const CHANGE_WIDTH = 56;
const NAMES_WIDTH = 140;

type IssueSearchRowProps = {
  issue: PortfolioSearchIssue;
  /**
   * The quote of a security in the search results. The security cannot be selected without a quote.
   */
  quote?: IssueValue;
  href?: string;
  onSelect: (quote: IssueValue) => void;
};

export function IssueSearchRow({ issue, quote, href, onSelect }: IssueSearchRowProps) {
  const { shortName, ticker, exchangeName } = issue;
  const { lastPrice, currency, dayChangePercentage = 0 } = quote ?? {};
  return (
    <SwipeTouchableWithoutFeedback
      href={href}
      onPress={quote && (() => onSelect(quote))}
      style={styles.row}
    >
      <View style={styles.names}>
        <StyledText fontClass={FontClass.UiH2} numberOfLines={1} selectable={false}>
          {shortName}
        </StyledText>
        <StyledText fontClass={FontClass.UiBody2} selectable={false}>
          {[ticker, exchangeName].filter(Boolean).join(" - ")}
        </StyledText>
      </View>
      <PortfolioPerformance
        title={amountText(lastPrice, currency)}
        titleFontClass={FontClass.UiCell2}
        valuesFontClass={FontClass.UiCell3}
        yieldPercentage={quote && dayChangePercentage}
        yieldIncrease={dayChangePercentage > 0}
        yieldDecrease={dayChangePercentage < 0}
        percentageTextStyle={styles.change}
        style={styles.values}
      />
    </SwipeTouchableWithoutFeedback>
  );
}

const styles = StyleSheet.create({
  // With large text, a search result's price wraps below the security's name.
  row: {
    flexDirection: "row",
    flexWrap: "wrap",
    alignItems: "center",
    columnGap: Metrics.baseMargin,
  },
  names: { flexGrow: 1, flexBasis: NAMES_WIDTH * device.fontScale, maxWidth: "100%" },
  // The day change has a minimum width so that the prices of all search results line up.
  change: { minWidth: CHANGE_WIDTH * device.fontScale, textAlign: "right" },
  values: { maxWidth: "100%", justifyContent: "flex-end" },
});
