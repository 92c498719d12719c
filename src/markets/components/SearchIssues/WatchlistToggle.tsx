import { ActivityIndicator, StyleSheet } from "react-native";
import { useDispatch } from "react-redux";
import { actionTrackAddStockToWatchlist } from "@/analytics/state/trackingActions";
import { Icon } from "@/design/components/Icon/Icon";
import { Metrics } from "@/design/metrics";
import { TestIds } from "@/design/testIds/kit";
import { spoken } from "@/design/texts/spoken";
import { Icons } from "@/design/theme/icons";
import { useTheme } from "@/design/theme/useTheme";
import { Touchable } from "@/platform/views/touchable";
import { useFollowing } from "../Watchlist/useFollowing";

const ids = TestIds.issueListItem;

type WatchlistToggleProps = { urn: string; name: string; index: number; testID: string };

/** Adds a search result to the reader's watchlist or removes it. */
export function WatchlistToggle({ urn, name, index, testID }: WatchlistToggleProps) {
  const dispatch = useDispatch();
  const { monoIcon } = useTheme().mainTheme.colors;
  const { isFollowed, isChanging, toggle } = useFollowing(urn);
  const press = () => {
    toggle();
    if (!isFollowed) dispatch(actionTrackAddStockToWatchlist());
  };
  return (
    <Touchable
      role="button"
      aria-label={`${name}: ${spoken(isFollowed ? "unfollow" : "follow")}`}
      aria-busy={isChanging}
      onPress={isChanging ? undefined : press}
      style={styles.toggle}
      testID={testID + ids.addButton + index}
    >
      {isChanging ? (
        <ActivityIndicator size={Metrics.icons.medium} color={monoIcon} aria-hidden />
      ) : (
        <Icon
          name={isFollowed ? Icons.MinusCircle : Icons.PlusCircle}
          color={monoIcon}
          style={styles.icon}
          testID={testID + ids.addIcon + index}
        />
      )}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  toggle: { padding: Metrics.baseMargin },
  icon: { opacity: 0.3 },
});
