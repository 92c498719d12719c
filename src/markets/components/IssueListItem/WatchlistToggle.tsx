import { ActivityIndicator, StyleSheet } from "react-native";
import { Icon } from "@/design/components/Icon/Icon";
import { Metrics } from "@/design/metrics";
import { TestIds } from "@/design/testIds/kit";
import { spoken } from "@/design/texts/spoken";
import { Icons } from "@/design/theme/icons";
import { useTheme } from "@/design/theme/useTheme";
import { Touchable } from "@/platform/views/touchable";
import { hasIssueInWatchlist, type WatchlistItem } from "../../model/WatchlistItem";
import { useFollowing } from "../Watchlist/useFollowing";

const ids = TestIds.issueListItem;

/** The reader's watchlist and the ways to change it, which a list hands to its rows. */
export type WatchlistProps = {
  watchlist?: WatchlistItem[];
  addToWatchlist?: (urn: string) => void;
  removeFromWatchlist?: (urn: string) => void;
  trackAddToWatchlist?: () => void;
};

type WatchlistToggleProps = WatchlistProps & {
  urn: string;
  name: string;
  index: number;
  testID: string;
};

/** Adds a security to the reader's watchlist or removes it. */
export function WatchlistToggle({
  urn,
  name,
  index,
  testID,
  watchlist,
  addToWatchlist,
  removeFromWatchlist,
  trackAddToWatchlist,
}: WatchlistToggleProps) {
  const { monoIcon } = useTheme().mainTheme.colors;
  const { isFollowed, isChanging } = useFollowing(urn, hasIssueInWatchlist(watchlist, urn));
  const press = () => {
    if (isChanging || !addToWatchlist || !removeFromWatchlist) return;
    if (isFollowed) {
      removeFromWatchlist(urn);
    } else {
      addToWatchlist(urn);
      trackAddToWatchlist?.();
    }
  };
  return (
    <Touchable
      role="button"
      aria-label={`${name}: ${spoken(isFollowed ? "unfollow" : "follow")}`}
      aria-busy={isChanging}
      onPress={press}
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
