import { type RouteProp, useRoute } from "@react-navigation/native";
import { useEffect, useRef, useState } from "react";
import { StyleSheet, View } from "react-native";
import { useSelector } from "react-redux";
import { SnowplowPage } from "@/analytics/model/pages";
import { selectUserIsLoggedIn } from "@/core/state/user";
import { AboveKeyboard } from "@/design/components/AboveKeyboard/AboveKeyboard";
import { StyledText } from "@/design/components/StyledText/StyledText";
import { MODAL_ANIMATION_DURATION } from "@/design/components/SwipeableModal/SwipeableModal";
import { Metrics } from "@/design/metrics";
import { i18n } from "@/design/texts/i18n";
import { FontClass } from "@/design/theme/FontClass";
import { getStockMarketName } from "@/markets/model/getStockMarketName";
import type { IssueValue } from "@/markets/model/IssueValue";
import { Screen } from "@/navigation/components/Screen/Screen";
import type { RootRoutes } from "@/navigation/model/routes";
import { useOpeningView } from "@/navigation/usePageView";
import { IssueSearch } from "../../components/IssueSearch/IssueSearch";
import { PortfolioStart } from "../../components/PortfolioStart/PortfolioStart";
import { TransactionModal } from "../../components/TransactionModal/TransactionModal";
import { useReturnToPortfolio } from "../../components/useReturnToPortfolio";
import { toPrice } from "../../model/transactionForm";
import { usePosition } from "../../queries/usePosition";

/**
 * The milliseconds to wait for the transaction form's closing animation before the screen closes
 * too.
 */
const CLOSES_AFTER = MODAL_ANIMATION_DURATION + 50;

/** Lets the reader search for a security and record a transaction for it in the portfolio. */
export function AddPortfolioIssueScreen() {
  const { portfolioUrn } = useRoute<RouteProp<RootRoutes, "AddPortfolioIssue">>().params;
  const isLoggedIn = useSelector(selectUserIsLoggedIn);
  return (
    <Screen hidePlayer hideNavigationBar isFormSheet>
      {isLoggedIn ? (
        <AddPortfolioIssueContainer key={portfolioUrn} portfolioUrn={portfolioUrn} />
      ) : (
        <PortfolioStart />
      )}
    </Screen>
  );
}

function AddPortfolioIssueContainer({ portfolioUrn }: { portfolioUrn: string }) {
  const returnToPortfolio = useReturnToPortfolio(portfolioUrn);
  useOpeningView(SnowplowPage.PORTFOLIO_ADD_ISSUE);

  // The selected quote is kept in state after the transaction form closes, so that the form is not
  // empty during its closing animation.
  const [quote, setQuote] = useState<IssueValue>();
  const [isFormShown, setFormShown] = useState(false);
  const { portfolio, position } = usePosition(portfolioUrn, quote?.urn);
  // Whether the portfolio holds the security. The value is fixed when the transaction form opens,
  // so that holdings that load later do not move the form's buttons.
  const [isHeld, setHeld] = useState(false);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);

  const closeForm = () => setFormShown(false);
  return (
    <>
      <AboveKeyboard>
        <IssueSearch
          onSelect={(chosen) => {
            setQuote(chosen);
            setHeld(portfolio?.issues?.some(({ urn }) => urn === chosen.urn) ?? false);
            setFormShown(true);
          }}
        >
          <Instructions />
        </IssueSearch>
      </AboveKeyboard>
      <TransactionModal
        isVisible={isFormShown}
        onClose={closeForm}
        title={quote && getStockMarketName(quote.ticker, quote.fullName)}
        portfolioUrn={portfolioUrn}
        issueUrn={quote?.urn ?? ""}
        currency={quote?.currency}
        defaultValues={{ price: toPrice(quote?.lastPrice ?? 0) }}
        sharesAmount={position?.amount}
        hideSellButton={!isHeld}
        onSubmit={() => {
          closeForm();
          timer.current = setTimeout(returnToPortfolio, CLOSES_AFTER);
        }}
      />
    </>
  );
}

const Instructions = () => (
  <View style={styles.instructions}>
    <StyledText fontClass={FontClass.UiH2} style={styles.text}>
      {i18n.t("wallet.search.empty.title")}
    </StyledText>
    <StyledText fontClass={FontClass.UiBody2} style={styles.text}>
      {i18n.t("wallet.search.empty.description")}
    </StyledText>
  </View>
);

const styles = StyleSheet.create({
  instructions: {
    alignSelf: "center",
    maxWidth: Metrics.safeTabletWidth,
    gap: Metrics.margins.large,
    paddingTop: 57,
    paddingHorizontal: Metrics.margins.base,
  },
  text: { textAlign: "center" },
});
