import { type RouteProp, useRoute } from "@react-navigation/native";
import { GeneralError } from "@/design/components/errors/GeneralError";
import { Screen } from "@/navigation/components/Screen/Screen";
import type { RootRoutes } from "@/navigation/model/routes";
import { TransactionHistoryContainer } from "../../components/TransactionHistory/TransactionHistoryContainer";

/** What was traded of one position; it begins anew when a link brings another one into it. */
export function TransactionHistoryScreen() {
  const { portfolioUrn, issueUrn } =
    useRoute<RouteProp<Partial<RootRoutes>, "TransactionHistory">>().params ?? {};
  return (
    <Screen hidePlayer isFormSheet>
      {portfolioUrn && issueUrn ? (
        <TransactionHistoryContainer
          key={`${portfolioUrn} ${issueUrn}`}
          portfolioUrn={portfolioUrn}
          issueUrn={issueUrn}
        />
      ) : (
        <GeneralError />
      )}
    </Screen>
  );
}
