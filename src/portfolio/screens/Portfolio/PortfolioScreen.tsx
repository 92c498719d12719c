import { type RouteProp, useRoute } from "@react-navigation/native";
import { openIssue } from "@/markets/openIssue";
import { Screen } from "@/navigation/components/Screen/Screen";
import type { Routes } from "@/navigation/model/routes";
import { NavigationService } from "@/navigation/navigationService";
import { PortfolioContainer } from "./PortfolioContainer";

const openHistory = (portfolioUrn: string, issueUrn: string) =>
  NavigationService.navigate("TransactionHistory", { portfolioUrn, issueUrn });

/** Shows one portfolio. The content is remounted when a link changes the portfolio. */
export function PortfolioScreen() {
  const { urn } = useRoute<RouteProp<Routes, "Portfolio">>().params;
  return (
    <Screen>
      <PortfolioContainer
        key={urn}
        urn={urn}
        navigateToIssue={openIssue}
        navigateToTransactionHistory={openHistory}
      />
    </Screen>
  );
}
