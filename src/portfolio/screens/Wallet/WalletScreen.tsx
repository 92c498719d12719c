import { NavigationService } from "@/navigation/navigationService";
import { useWalletVisit } from "../../components/Wallet/useWalletVisit";
import { WalletContainer } from "../../components/Wallet/WalletContainer";

const openPortfolio = (urn: string) => NavigationService.navigate("Portfolio", { urn });

export function WalletScreen() {
  useWalletVisit();
  return <WalletContainer navigateToPortfolio={openPortfolio} />;
}
