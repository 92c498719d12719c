import { useIsFocused } from "@react-navigation/native";
import { StyleSheet, View } from "react-native";
import { useSelector } from "react-redux";
import { SnowplowTransitionTypes } from "@/analytics/model/vocabulary";
import { selectUserIsLoggedIn } from "@/core/state/user";
import { Card } from "@/design/components/Card/Card";
import { SkeletonLine } from "@/design/components/SkeletonLine/SkeletonLine";
import { Metrics } from "@/design/metrics";
import { i18n } from "@/design/texts/i18n";
import { FontClass } from "@/design/theme/FontClass";
import { useTheme } from "@/design/theme/useTheme";
import { linkTo } from "@/navigation/links/linkTo";
import { TitleHeaderCta } from "@/teasers/components/TitleHeaderCta/TitleHeaderCta";
import { quoteProps } from "../../components/StockMarketIssueListItem/quoteProps";
import { StockMarketIssueListItem } from "../../components/StockMarketIssueListItem/StockMarketIssueListItem";
import type { IssueValue } from "../../model/IssueValue";
import type { MarketFeedItem } from "../../model/MarketFeedItem";
import { openIssue } from "../../openIssue";
import { useIssueValues } from "../../queries/useIssueValues";
import { MarketEmptyState } from "./MarketEmptyState";
import type { WithLogin } from "./RecommendationsHeader";

const transitionType = SnowplowTransitionTypes.MARKET_OVERVIEW_CLICK;
const SKELETONS = ["a", "b", "c", "d"];

const movement = ({ dayChangePercentage = 0 }: IssueValue) => Math.abs(dayChangePercentage);

type MarketWatchlistProps = Pick<MarketFeedItem, "watchlistItems"> & WithLogin;

/** Lists the securities that the reader follows, largest movement first. */
export function MarketWatchlist({ watchlistItems, navigateToLogin }: MarketWatchlistProps) {
  const isLoggedIn = useSelector(selectUserIsLoggedIn);
  const issueUrns = watchlistItems?.map(({ urn }) => urn).join();
  const { data: quotes } = useIssueValues("watchlist", issueUrns, useIsFocused());

  const hasItems = Boolean(watchlistItems?.length);
  const ctaText = isLoggedIn
    ? i18n.t("markets.overview.addIssues")
    : i18n.t("markets.overview.loginOrRegister");
  const toWatchlist = linkTo("MarketWatchlist", { transitionType });
  const cta = isLoggedIn ? toWatchlist : { onPress: navigateToLogin };
  const headerCta =
    quotes && isLoggedIn && hasItems ? toWatchlist : linkTo("Search", { searchIssues: true });
  return (
    <View style={styles.block}>
      <TitleHeaderCta
        title={i18n.t("markets.overview.watchlist.title")}
        titleFontClass={FontClass.Segment24Bold}
        ctaText={
          quotes && hasItems
            ? i18n.t("markets.overview.watchlist.cta")
            : i18n.t("markets.overview.watchlist.ctaEmpty")
        }
        ctaHref={headerCta.href}
        ctaOnPress={headerCta.onPress}
        info={
          isLoggedIn && hasItems
            ? undefined
            : {
                title: i18n.t("markets.overview.toast.watchlist.title"),
                description: i18n.t("markets.overview.toast.watchlist.description"),
                ctaText: [ctaText],
                cta: [cta],
              }
        }
      />
      {!watchlistItems ? (
        <Placeholder />
      ) : quotes?.length && isLoggedIn && hasItems ? (
        <Quotes quotes={quotes} />
      ) : (
        <MarketEmptyState ctaText={ctaText} cta={cta} />
      )}
    </View>
  );
}

function Quotes({ quotes }: { quotes: readonly IssueValue[] }) {
  const { borderDefault, screen } = useTheme().mainTheme.colors;
  const sorted = [...quotes].sort((one, other) => movement(other) - movement(one));
  return (
    <Card style={[styles.card, { backgroundColor: screen, borderColor: borderDefault }]}>
      {sorted.map((quote, index) => (
        <StockMarketIssueListItem
          key={quote.urn}
          {...quoteProps(quote)}
          index={index}
          onPress={openIssue}
          hideAnimation
        />
      ))}
    </Card>
  );
}

const Placeholder = () => (
  <View>
    {SKELETONS.map((key) => (
      <SkeletonLine key={key} style={styles.line} />
    ))}
  </View>
);

const { base, medium, xsmall } = Metrics.margins;

const styles = StyleSheet.create({
  block: { gap: base, paddingHorizontal: base, paddingVertical: medium },
  card: { padding: 0, borderRadius: Metrics.card.borderRadiusLarge, overflow: "hidden" },
  line: { marginVertical: xsmall },
});
