import { StyleSheet, View } from "react-native";
import type { BlogPost } from "@/content/model/article/BlogArticle";
import { Divider } from "@/design/components/Divider/Divider";
import { Icon } from "@/design/components/Icon/Icon";
import { StyledText } from "@/design/components/StyledText/StyledText";
import { simpleTime } from "@/design/formats/dates";
import { Metrics } from "@/design/metrics";
import { Colors } from "@/design/theme/colors";
import { FontClass } from "@/design/theme/FontClass";
import { Icons } from "@/design/theme/icons";
import { useTheme } from "@/design/theme/useTheme";
import { Paragraph } from "../Paragraph/Paragraph";

type BlogPostItemProps = {
  blogPost: BlogPost;
  blogUrn: string;
  /** Called when a web view in the live blog post changes its height. */
  onLoad: () => void;
};

/** A live blog post with its time above it. */
export function BlogPostItem({ blogPost, blogUrn, onLoad }: BlogPostItemProps) {
  const { primaryUiElement } = useTheme().mainTheme.colors;
  const { createdOn, title, paragraphs, blogArticleUrn } = blogPost;
  return (
    <View>
      <View style={styles.head}>
        <Divider color={Colors.lightgray} height={1} />
        {createdOn && (
          <View style={styles.time}>
            <Icon name={Icons.Clock} size={Metrics.baseMargin} color={primaryUiElement} />
            <StyledText fontClass={FontClass.UiLabel1} color={primaryUiElement}>
              {simpleTime(createdOn)}
            </StyledText>
          </View>
        )}
        {title ? (
          <StyledText
            role="heading"
            aria-level={2}
            fontClass={FontClass.ContentArticleDetailSubtitle}
          >
            {title}
          </StyledText>
        ) : null}
      </View>
      {paragraphs?.map((paragraph, index) => (
        <Paragraph
          key={paragraph.key}
          paragraph={paragraph}
          urn={blogUrn}
          blogArticleUrn={blogArticleUrn}
          onLoad={onLoad}
          selectable
          index={index}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  head: {
    gap: Metrics.margins.small,
    marginBottom: Metrics.margins.small,
    paddingHorizontal: Metrics.phoneContentMargin,
  },
  time: { flexDirection: "row", alignItems: "center", gap: Metrics.margins.xsmall },
});
