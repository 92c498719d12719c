import { StyleSheet, View } from "react-native";
import { isUrnType, UrnType } from "@/core/mapping/urn";
import { Metrics } from "@/design/metrics";
import type { ArticlePress } from "../../model/ArticlePress";
import { useArticleCellContext } from "../ArticleCellParts/ArticleCellContext";
import { TimelinePost } from "./TimelinePost";

const MOST_POSTS = 3;

type TimelineProps = { textColor?: string; breaking?: boolean; onBlogPostPress?: ArticlePress };

/** Lists the newest posts of the live blog in the enclosing cell. */
export function Timeline({ textColor, breaking, onBlogPostPress }: TimelineProps) {
  const blog = useArticleCellContext()?.article;
  const posts = blog?.timelinePosts?.slice(0, MOST_POSTS);
  if (!blog || !posts?.length || !isUrnType(blog.urn, UrnType.BLOG)) return null;
  return (
    <View style={styles.posts}>
      {posts.map((post, index) => (
        <TimelinePost
          key={post.urn}
          post={post}
          isLast={index === posts.length - 1}
          textColor={textColor}
          breaking={breaking}
          onPress={(postUrn) => onBlogPostPress?.(blog.urn, { postUrn })}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({ posts: { paddingVertical: Metrics.baseMargin } });
