import { StyleSheet } from "react-native";
import { isIos } from "@/core/config/buildConfig";
import { Toolbar } from "@/design/components/Toolbar/Toolbar";
import { Metrics } from "@/design/metrics";
import { i18n } from "@/design/texts/i18n";
import { Colors } from "@/design/theme/colors";
import { FontClass } from "@/design/theme/FontClass";
import { useTheme } from "@/design/theme/useTheme";
import { Screen } from "@/navigation/components/Screen/Screen";
import { NavigationService } from "@/navigation/navigationService";
import { useWalletVisit } from "../../components/Wallet/useWalletVisit";
import { WalletContainer } from "../../components/Wallet/WalletContainer";

// On iOS the toolbar makes room for the status bar itself.
const frame = isIos() && { paddingTop: 0 };

const openPortfolio = (urn: string) => NavigationService.navigate("Portfolio", { urn });

/** The portfolios as the market overview opens them. */
export function MarketWalletScreen() {
  const { background } = useTheme().mainTheme.colors;
  useWalletVisit();
  return (
    <Screen hideActiveArticle style={frame}>
      <Toolbar
        title={i18n.t("markets.walletTitle")}
        titleFontStyle={FontClass.UiH1}
        alignTitle="start"
        headerContent={styles.bar}
        toolbarColors={{ backgroundColor: background, color: Colors.white }}
      />
      <WalletContainer navigateToPortfolio={openPortfolio} />
    </Screen>
  );
}

const styles = StyleSheet.create({
  bar: { paddingHorizontal: Metrics.baseMargin, paddingVertical: Metrics.baseMargin },
});
