import { StyleSheet } from "react-native";
import { useSelector } from "react-redux";
import { isIos } from "@/core/config/buildConfig";
import { selectUserIsLoggedIn } from "@/core/state/user";
import { useAuthentication } from "@/core/useAuthentication";
import { AccessDeniedError } from "@/design/components/errors/AccessDeniedError";
import { Toolbar } from "@/design/components/Toolbar/Toolbar";
import { Metrics } from "@/design/metrics";
import { i18n } from "@/design/texts/i18n";
import { Colors } from "@/design/theme/colors";
import { FontClass } from "@/design/theme/FontClass";
import { Icons } from "@/design/theme/icons";
import { useTheme } from "@/design/theme/useTheme";
import { Screen } from "@/navigation/components/Screen/Screen";
import { useWatchlistPageView } from "../../components/Watchlist/useWatchlistPageView";
import { WatchlistContainer } from "../../components/Watchlist/WatchlistContainer";

// On iOS the toolbar makes room for the status bar itself.
const frame = isIos() && { paddingTop: 0 };

/** The watchlist as the market overview opens it. */
export function MarketWatchlistScreen() {
  const { background } = useTheme().mainTheme.colors;
  const isLoggedIn = useSelector(selectUserIsLoggedIn);
  const { login } = useAuthentication();
  useWatchlistPageView();
  return (
    <Screen hideActiveArticle style={frame}>
      <Toolbar
        title={i18n.t("markets.watchlistTitle")}
        titleFontStyle={FontClass.UiH1}
        alignTitle="start"
        headerContent={styles.bar}
        toolbarColors={{ backgroundColor: background, color: Colors.white }}
      />
      {isLoggedIn ? (
        <WatchlistContainer />
      ) : (
        <AccessDeniedError
          page={i18n.t("markets.watchlistTitle")}
          icon={Icons.Eye}
          onActionPress={() => login()}
        />
      )}
    </Screen>
  );
}

const styles = StyleSheet.create({
  bar: { paddingHorizontal: Metrics.baseMargin, paddingVertical: Metrics.baseMargin },
});
