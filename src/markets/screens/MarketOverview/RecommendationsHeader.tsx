import { StyleSheet } from "react-native";
import { useSelector } from "react-redux";
import { SnowplowTransitionTypes } from "@/analytics/model/vocabulary";
import { selectUserIsLoggedIn } from "@/core/state/user";
import { Metrics } from "@/design/metrics";
import { i18n } from "@/design/texts/i18n";
import { FontClass } from "@/design/theme/FontClass";
import { useTheme } from "@/design/theme/useTheme";
import { linkTo } from "@/navigation/links/linkTo";
import {
  type Information,
  TitleHeaderCta,
} from "@/teasers/components/TitleHeaderCta/TitleHeaderCta";

/** Whether the reader has a portfolio and a watchlist, according to the market feed. */
export type Owned = { hasPortfolio: boolean; hasWatchlist: boolean };

export type WithLogin = { navigateToLogin: () => void };

const transitionType = SnowplowTransitionTypes.MARKET_OVERVIEW_CLICK;

/** Renders the header of the recommended articles, which explains how they are chosen. */
export function RecommendationsHeader({ navigateToLogin, ...owned }: Owned & WithLogin) {
  const { textBrand } = useTheme().mainTheme.colors;
  const isLoggedIn = useSelector(selectUserIsLoggedIn);
  const anonymous: Information = {
    title: i18n.t("markets.overview.toast.main.title"),
    description: i18n.t("markets.overview.toast.main.descriptionAnonymous"),
    ctaText: [i18n.t("markets.overview.loginOrRegister")],
    cta: [{ onPress: navigateToLogin }],
  };
  return (
    <TitleHeaderCta
      title={i18n.t("markets.overview.articleTitle")}
      titleFontClass={FontClass.Segment14Bold}
      titleColor={textBrand}
      info={isLoggedIn ? readerInformation(owned) : anonymous}
      style={styles.header}
    />
  );
}

/**
 * Returns the text that tells a logged-in reader how articles are recommended. The text links to
 * the portfolio and the watchlist, on which the recommendations are based.
 */
function readerInformation({ hasPortfolio, hasWatchlist }: Owned): Information {
  return {
    title: i18n.t("markets.overview.toast.main.title"),
    description: i18n.t("markets.overview.toast.main.description"),
    ctaText: [
      hasPortfolio
        ? i18n.t("markets.overview.toast.main.updatePortfolioCta")
        : i18n.t("markets.overview.addPortfolio"),
      hasWatchlist
        ? i18n.t("markets.overview.toast.main.updateWatchlistCta")
        : i18n.t("markets.overview.addIssues"),
    ],
    cta: [
      hasPortfolio ? linkTo("MarketWallet", { transitionType }) : linkTo("NewPortfolio"),
      hasWatchlist
        ? linkTo("MarketWatchlist", { transitionType })
        : linkTo("Search", { searchIssues: true }),
    ],
  };
}

const styles = StyleSheet.create({ header: { paddingHorizontal: Metrics.baseMargin } });
