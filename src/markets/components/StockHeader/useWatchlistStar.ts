import { useDispatch } from "react-redux";
import { SnowplowActions, SnowplowCategories, SnowplowLabels } from "@/analytics/model/vocabulary";
import { actionTrackActionStruckEvent } from "@/analytics/state/trackingActions";
import type { ToolbarButton } from "@/design/components/Toolbar/Toolbar";
import { spoken } from "@/design/texts/spoken";
import { Icons } from "@/design/theme/icons";
import { useWatchlist } from "../../queries/useWatchlist";
import { useFollowing } from "../Watchlist/useFollowing";

/** Returns the toolbar button that adds a security to the watchlist or removes it. */
export function useWatchlistStar(urn: string): ToolbarButton {
  const dispatch = useDispatch();
  useWatchlist();
  const { isFollowed, isChanging, toggle } = useFollowing(urn);
  const press = () => {
    toggle();
    dispatch(
      actionTrackActionStruckEvent(
        SnowplowCategories.WATCHLIST,
        isFollowed ? SnowplowActions.REMOVE : SnowplowActions.ADD,
        SnowplowLabels.ISSUEID,
        urn,
      ),
    );
  };
  return {
    icon: isFollowed ? Icons.StarFull : Icons.StarEmpty,
    label: spoken(isFollowed ? "unfollow" : "follow"),
    onPress: press,
    indicateActivity: isChanging,
  };
}
