import { type RouteProp, useRoute } from "@react-navigation/native";
import { isTablet } from "@/design/device";
import { Screen } from "@/navigation/components/Screen/Screen";
import type { RootRoutes } from "@/navigation/model/routes";
import { TransactionHistoryContainer } from "../../components/TransactionHistory/TransactionHistoryContainer";

/** Shows a holding's transactions. The content is remounted when a link changes the holding. */
export function TransactionHistoryScreen() {
  const { portfolioUrn, issueUrn } = useRoute<RouteProp<RootRoutes, "TransactionHistory">>().params;
  return (
    <Screen hidePlayer isFormSheet={!isTablet()}>
      <TransactionHistoryContainer
        key={`${portfolioUrn} ${issueUrn}`}
        portfolioUrn={portfolioUrn}
        issueUrn={issueUrn}
      />
    </Screen>
  );
}
