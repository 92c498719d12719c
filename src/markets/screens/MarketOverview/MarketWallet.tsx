import { StyleSheet, View } from "react-native";
import { useSelector } from "react-redux";
import { SnowplowTransitionTypes } from "@/analytics/model/vocabulary";
import { selectUserIsLoggedIn } from "@/core/state/user";
import { useAuthentication } from "@/core/useAuthentication";
import { Currency } from "@/design/formats/numbers";
import { Metrics } from "@/design/metrics";
import { i18n } from "@/design/texts/i18n";
import { FontClass } from "@/design/theme/FontClass";
import { NavigationService } from "@/navigation/navigationService";
import { PortfolioCard } from "@/portfolio/components/PortfolioCard/PortfolioCard";
import { TitleHeaderCta } from "@/teasers/components/TitleHeaderCta/TitleHeaderCta";
import type { MarketFeedItem } from "../../model/MarketFeedItem";
import { MarketEmptyState } from "./MarketEmptyState";

const transitionType = SnowplowTransitionTypes.MARKET_OVERVIEW_CLICK;

/** Shows the reader's default portfolio, or a prompt to log in or create one. */
export function MarketWallet({ portfolio }: Pick<MarketFeedItem, "portfolio">) {
  const isLoggedIn = useSelector(selectUserIsLoggedIn);
  const { login } = useAuthentication();
  const logIn = () => login();
  const ctaText = isLoggedIn
    ? i18n.t("markets.overview.addPortfolio")
    : i18n.t("markets.overview.loginOrRegister");
  const cta = isLoggedIn ? () => NavigationService.navigate("NewPortfolio") : logIn;
  const shown = portfolio?.isDefault ? portfolio : undefined;
  return (
    <View style={styles.block}>
      <TitleHeaderCta
        title={i18n.t("markets.overview.wallet")}
        titleFontClass={FontClass.Segment24Bold}
        ctaText={i18n.t("markets.overview.walletCta")}
        ctaOnPress={
          isLoggedIn ? () => NavigationService.navigate("MarketWallet", { transitionType }) : logIn
        }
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
