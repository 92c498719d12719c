import { useWatchlistPageView } from "../../components/Watchlist/useWatchlistPageView";
import { WatchlistContainer } from "../../components/Watchlist/WatchlistContainer";

export function WatchlistScreen() {
  useWatchlistPageView();
  return <WatchlistContainer />;
}
