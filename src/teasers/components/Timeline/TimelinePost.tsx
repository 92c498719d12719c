import { StyleSheet, View } from "react-native";
import type { TimelinePost as Post } from "@/content/model/article/BlogArticle";
import { StyledText } from "@/design/components/StyledText/StyledText";
import { Metrics } from "@/design/metrics";
import { Colors } from "@/design/theme/colors";
import { FontClass } from "@/design/theme/FontClass";
import { useTheme } from "@/design/theme/useTheme";
import { SwipeTouchableWithoutFeedback } from "../SwipeTouchableWithoutFeedback/SwipeTouchableWithoutFeedback";

const TITLE_ID = "timeline_post_title";

type TimelinePostProps = {
  post: Post;
  isLast?: boolean;
  /**
   * Whether the live blog is ongoing. If so, the post has a small dot instead of a timeline marker.
   */
  isLive?: boolean;
  breaking?: boolean;
  textColor?: string;
  href?: string;
  onPress?: (postUrn: string) => void;
  testID?: string;
  index?: number;
};

/** A live blog post as shown in the blog's teaser. */
export function TimelinePost({
  post,
  isLast = false,
  isLive = false,
  breaking = false,
  textColor,
  href,
  onPress,
  testID = "",
  index,
}: TimelinePostProps) {
  const { breakingBackground, iconSecondary, inset1, separator } = useTheme().mainTheme.colors;
  const borderColor = breaking ? Colors.transparent_white : separator;
  const title = (
    <StyledText
      fontClass={isLive ? FontClass.BodyMedium14 : FontClass.ContentBodyDefault}
      color={textColor}
      numberOfLines={breaking ? 1 : 2}
      ellipsizeMode="tail"
      selectable={false}
      style={isLive ? styles.liveTitle : styles.title}
      testID={testID + TITLE_ID + (index ?? "")}
    >
      {post.title}
    </StyledText>
  );
  return (
    <SwipeTouchableWithoutFeedback
      href={href}
      onPress={() => onPress?.(post.urn)}
      style={[styles.row, isLive && styles.liveRow]}
    >
      {isLive ? (
        <View style={[styles.dot, { backgroundColor: iconSecondary }]} />
      ) : (
        <View style={styles.markers}>
          <View
            style={[
              styles.circle,
              { borderColor, backgroundColor: breaking ? breakingBackground : inset1 },
            ]}
          />
          {!isLast && <View style={[styles.line, { backgroundColor: borderColor }]} />}
        </View>
      )}
      {title}
    </SwipeTouchableWithoutFeedback>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: "row" },
  liveRow: { alignItems: "center", paddingBottom: Metrics.margins.xsmall },
  dot: { width: 4, height: 4, borderRadius: 4 },
  liveTitle: { flexShrink: 1, minWidth: 0, marginHorizontal: Metrics.margins.xsmall },
  markers: { alignItems: "center" },
  circle: { width: 16, height: 16, borderWidth: 2, borderRadius: 8 },
  line: { flex: 1, width: 1 },
  title: {
    flexShrink: 1,
    minWidth: 0,
    lineHeight: 16,
    marginLeft: Metrics.margins.small,
    marginRight: Metrics.baseMargin,
    marginBottom: Metrics.baseMargin,
  },
});
