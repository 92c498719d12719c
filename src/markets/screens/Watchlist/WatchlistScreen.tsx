import { useWatchlistPageView } from "../../components/Watchlist/useWatchlistPageView";
import { WatchlistContainer } from "../../components/Watchlist/WatchlistContainer";

/** The watchlist among the reader's own pages. */
export function WatchlistScreen() {
  useWatchlistPageView();
  return <WatchlistContainer />;
}
