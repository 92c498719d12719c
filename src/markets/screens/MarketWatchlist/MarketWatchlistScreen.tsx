import { useSelector } from "react-redux";
import { selectUserIsLoggedIn } from "@/core/state/user";
import { useAuthentication } from "@/core/useAuthentication";
import { AccessDeniedError } from "@/design/components/errors/AccessDeniedError";
import { i18n } from "@/design/texts/i18n";
import { Icons } from "@/design/theme/icons";
import { MarketPage } from "../../components/MarketPage/MarketPage";
import { useWatchlistPageView } from "../../components/Watchlist/useWatchlistPageView";
import { WatchlistContainer } from "../../components/Watchlist/WatchlistContainer";

/** The watchlist screen that opens from the market overview. */
export function MarketWatchlistScreen() {
  const isLoggedIn = useSelector(selectUserIsLoggedIn);
  const { login } = useAuthentication();
  const title = i18n.t("markets.watchlistTitle");
  useWatchlistPageView();
  return (
    <MarketPage title={title}>
      {isLoggedIn ? (
        <WatchlistContainer />
      ) : (
        <AccessDeniedError
          page={i18n.t("errors.accessDenied.page.watchlist")}
          icon={Icons.Eye}
          onActionPress={() => login()}
        />
      )}
    </MarketPage>
  );
}
