import { i18n } from "@/design/texts/i18n";
import { MarketPage } from "@/markets/components/MarketPage/MarketPage";
import { NavigationService } from "@/navigation/navigationService";
import { useWalletVisit } from "../../components/Wallet/useWalletVisit";
import { WalletContainer } from "../../components/Wallet/WalletContainer";

const openPortfolio = (urn: string) => NavigationService.navigate("Portfolio", { urn });

/** The portfolio list screen that opens from the market overview. */
export function MarketWalletScreen() {
  useWalletVisit();
  return (
    <MarketPage title={i18n.t("markets.walletTitle")}>
      <WalletContainer navigateToPortfolio={openPortfolio} />
    </MarketPage>
  );
}
