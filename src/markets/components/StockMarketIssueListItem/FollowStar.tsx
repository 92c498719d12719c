import { StyleSheet } from "react-native";
import { Icon } from "@/design/components/Icon/Icon";
import { Metrics } from "@/design/metrics";
import { MarketTestIds } from "@/design/testIds/market";
import { spoken } from "@/design/texts/spoken";
import { Colors } from "@/design/theme/colors";
import { Icons } from "@/design/theme/icons";
import { Touchable } from "@/platform/views/touchable";
import { useFollowing } from "../Watchlist/useFollowing";

const TOUCH_MARGIN = 10;
/**
 * The gap beside the watchlist star, chosen so that the star lines up with the sort button above
 * the market board's quote list.
 */
const GAP = 16;

/** Adds a security to the reader's watchlist or removes it. */
export function FollowStar({ urn, name }: { urn: string; name: string }) {
  const { isFollowed, toggle } = useFollowing(urn);
  return (
    <Touchable
      role="button"
      aria-label={`${name}: ${spoken(isFollowed ? "unfollow" : "follow")}`}
      onPress={toggle}
      style={styles.star}
      testID={MarketTestIds.marketBoard.sortingIcon}
    >
      <Icon
        name={isFollowed ? Icons.StarFull : Icons.StarEmpty}
        size={Metrics.icons.small}
        color={isFollowed ? Colors.labelOpportunities : Colors.gray_03}
      />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  // Padding enlarges the watchlist star's touch target, because `hitSlop` does not work in
  // browsers.
  star: { padding: TOUCH_MARGIN, paddingLeft: GAP, marginRight: -TOUCH_MARGIN },
});
