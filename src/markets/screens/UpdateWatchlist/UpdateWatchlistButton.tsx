import { ActivityIndicator, StyleSheet, View } from "react-native";
import type { StockMarketIssue } from "@/content/model/issue/StockMarketIssue";
import { Icon } from "@/design/components/Icon/Icon";
import { StyledText } from "@/design/components/StyledText/StyledText";
import { numberStringPercentage } from "@/design/formats/numbers";
import { Metrics } from "@/design/metrics";
import { ArticleTestIds } from "@/design/testIds/article";
import { spoken } from "@/design/texts/spoken";
import { Colors } from "@/design/theme/colors";
import { Fonts } from "@/design/theme/fonts";
import { Icons } from "@/design/theme/icons";
import { device } from "@/platform/system/device";
import { Touchable } from "@/platform/views/touchable";
import { useFollowing } from "../../components/Watchlist/useFollowing";

const { baseMargin: base } = Metrics;
const colors = Colors.updateWatchlist;

/** The size of a watchlist button. Two buttons fit in a row, or only one at large font scales. */
export const BUTTON = {
  width:
    device.fontScale > 1.5 ? Metrics.screenWidth - 2 * base : (Metrics.screenWidth - 3 * base) / 2,
  height: 2 * base * device.fontScale,
};

/** Renders a button that adds one security to the watchlist or removes it. */
export function UpdateWatchlistButton({
  issue,
  index,
}: {
  issue: StockMarketIssue;
  index: number;
}) {
  const { urn, ticker, values } = issue;
  const { isFollowed, isChanging, toggle } = useFollowing(urn);
  const iconColor = isFollowed ? colors.background : colors.title;
  return (
    <Touchable
      role="button"
      aria-label={`${ticker}: ${spoken(isFollowed ? "unfollow" : "follow")}`}
      aria-busy={isChanging}
      onPress={isChanging ? undefined : toggle}
      style={[styles.button, isFollowed && styles.followed]}
      testID={ArticleTestIds.watchlist.button + index}
    >
      <View style={styles.label}>
        <StyledText
          numberOfLines={1}
          color={colors.issue}
          selectable={false}
          style={[styles.text, styles.ticker]}
        >
          {ticker}
        </StyledText>
        <StyledText color={colors.issue} selectable={false} style={styles.text}>
          {numberStringPercentage(values.dayChangePercentage)}
        </StyledText>
      </View>
      <View style={[styles.icon, isFollowed && { borderColor: colors.background }]}>
        {isChanging ? (
          <ActivityIndicator size="small" color={iconColor} aria-hidden />
        ) : (
          <Icon
            name={isFollowed ? Icons.Minus : Icons.Plus}
            size={Metrics.icons.medium}
            color={iconColor}
          />
        )}
      </View>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  button: {
    ...BUTTON,
    flexDirection: "row",
    alignItems: "center",
    borderWidth: 1,
    borderRadius: 2,
    borderColor: colors.text,
  },
  followed: { borderColor: colors.title, backgroundColor: colors.title },
  label: {
    flex: 1,
    flexDirection: "row",
    gap: Metrics.margins.tiny,
    paddingHorizontal: Metrics.margins.small,
  },
  text: { flexShrink: 0, fontFamily: Fonts.type.openSans.bold, fontSize: Fonts.size.small },
  // A long ticker symbol is truncated so that the figure beside it on the watchlist button stays
  // complete.
  ticker: { flexShrink: 1 },
  icon: {
    width: BUTTON.height,
    height: "100%",
    alignItems: "center",
    justifyContent: "center",
    borderLeftWidth: 1,
    borderColor: colors.text,
  },
});
