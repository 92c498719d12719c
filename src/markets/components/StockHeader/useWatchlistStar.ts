import { useDispatch, useSelector } from "react-redux";
import { SnowplowActions, SnowplowCategories, SnowplowLabels } from "@/analytics/model/vocabulary";
import { actionTrackActionStruckEvent } from "@/analytics/state/trackingActions";
import { useIsRunning } from "@/core/useActionStatus";
import type { ToolbarButton } from "@/design/components/Toolbar/Toolbar";
import { spoken } from "@/design/texts/spoken";
import { Icons } from "@/design/theme/icons";
import { hasIssueInWatchlist } from "../../model/hasIssueInWatchlist";
import {
  actionAddToWatchlist,
  actionRemoveFromWatchlist,
  selectWatchlistItems,
  type WatchlistState,
} from "../../state/watchlist";

type State = { watchlist: WatchlistState };

/** The button that puts an issue on the reader's watchlist or takes it off. */
export function useWatchlistStar(urn: string): ToolbarButton {
  const dispatch = useDispatch();
  const isFollowed = useSelector((state: State) =>
    hasIssueInWatchlist(selectWatchlistItems(state), urn),
  );
  const isChanging = useIsRunning(actionAddToWatchlist(urn), actionRemoveFromWatchlist(urn));
  const toggle = () => {
    const action = isFollowed ? SnowplowActions.REMOVE : SnowplowActions.ADD;
    dispatch(isFollowed ? actionRemoveFromWatchlist(urn) : actionAddToWatchlist(urn));
    dispatch(
      actionTrackActionStruckEvent(
        SnowplowCategories.WATCHLIST,
        action,
        SnowplowLabels.ISSUEID,
        urn,
      ),
    );
  };
  return {
    icon: isFollowed ? Icons.StarFull : Icons.StarEmpty,
    label: spoken(isFollowed ? "unfollow" : "follow"),
    onPress: toggle,
    indicateActivity: isChanging,
  };
}
