import { StyleSheet, View } from "react-native";
import { useSelector } from "react-redux";
import { SnowplowTransitionTypes } from "@/analytics/model/vocabulary";
import { selectUserIsLoggedIn } from "@/core/state/user";
import { Currency } from "@/design/formats/numbers";
import { Metrics } from "@/design/metrics";
import { i18n } from "@/design/texts/i18n";
import { FontClass } from "@/design/theme/FontClass";
import { linkTo } from "@/navigation/links/linkTo";
import { NavigationService } from "@/navigation/navigationService";
import type { Link } from "@/platform/views/touchable";
import { PortfolioCard } from "@/portfolio/components/PortfolioCard/PortfolioCard";
import { TitleHeaderCta } from "@/teasers/components/TitleHeaderCta/TitleHeaderCta";
import type { MarketFeedItem } from "../../model/MarketFeedItem";
import { MarketEmptyState } from "./MarketEmptyState";
import type { WithLogin } from "./RecommendationsHeader";

const transitionType = SnowplowTransitionTypes.MARKET_OVERVIEW_CLICK;

type MarketWalletProps = Pick<MarketFeedItem, "portfolio"> & WithLogin;

/** Shows the reader's default portfolio, or a prompt to log in or create one. */
export function MarketWallet({ portfolio, navigateToLogin }: MarketWalletProps) {
  const isLoggedIn = useSelector(selectUserIsLoggedIn);
  const ctaText = isLoggedIn
    ? i18n.t("markets.overview.addPortfolio")
    : i18n.t("markets.overview.loginOrRegister");
  const cta = isLoggedIn ? linkTo("NewPortfolio") : { onPress: navigateToLogin };
  const headerCta: Link = isLoggedIn
    ? linkTo("MarketWallet", { transitionType })
    : { onPress: navigateToLogin };
  const shown = portfolio?.isDefault ? portfolio : undefined;
  return (
    <View style={styles.block}>
      <TitleHeaderCta
        title={i18n.t("markets.overview.wallet")}
        titleFontClass={FontClass.Segment24Bold}
        ctaText={i18n.t("markets.overview.walletCta")}
        ctaHref={headerCta.href}
        ctaOnPress={headerCta.onPress}
        info={
          isLoggedIn && shown
            ? undefined
            : {
                title: i18n.t("markets.overview.toast.wallet.title"),
                description: i18n.t("markets.overview.toast.wallet.description"),
                ctaText: [ctaText],
                cta: [cta],
              }
        }
      />
      {shown ? (
        <PortfolioCard
          urn={shown.urn}
          name={shown.name}
          performance={shown.performance}
          currency={Currency.EUR}
          onPress={(urn) => NavigationService.navigate("Portfolio", { urn })}
        />
      ) : (
        <MarketEmptyState ctaText={ctaText} cta={cta} />
      )}
    </View>
  );
}

const { base, medium } = Metrics.margins;

const styles = StyleSheet.create({
  block: { gap: base, paddingHorizontal: base, paddingVertical: medium },
});
