import { StyleSheet, View } from "react-native";
import type { BlogArticle } from "@/content/model/article/BlogArticle";
import { Divider } from "@/design/components/Divider/Divider";
import { StyledText } from "@/design/components/StyledText/StyledText";
import { Metrics } from "@/design/metrics";
import { ArticleTestIds } from "@/design/testIds/article";
import { Colors } from "@/design/theme/colors";
import { evenTitle } from "@/design/theme/evenLines";
import { FontClass } from "@/design/theme/FontClass";
import { fitTitle } from "@/design/theme/fitWords";
import { crvTextStyles } from "@/design/theme/textStyles";
import { useTheme } from "@/design/theme/useTheme";
import { MainImage } from "../ArticleHeader/MainAsset";

/** The image, title and intro of a live blog, shown above the newest post. */
export const BlogHeader = ({ blog }: { blog: BlogArticle }) => (
  <View>
    {/* The minimum height keeps the title away from the top when there is no image. */}
    <View style={styles.image}>
      {blog.mainImage && <MainImage urn={blog.urn} image={blog.mainImage} />}
    </View>
    <View style={styles.texts}>
      <StyledText
        role="heading"
        aria-level={1}
        fontClass={FontClass.ContentH1}
        style={[evenTitle, fitTitle(blog.title, crvTextStyles(useTheme().mainTheme).contentH1)]}
        testID={ArticleTestIds.title}
      >
        {blog.title}
      </StyledText>
      <Divider color={Colors.lightgray} height={1} />
      {blog.intro ? (
        <StyledText fontClass={FontClass.ContentArticleDetailBody} testID={ArticleTestIds.intro}>
          {blog.intro}
        </StyledText>
      ) : null}
    </View>
  </View>
);

const styles = StyleSheet.create({
  image: { minHeight: Metrics.navBarHeight },
  texts: {
    gap: Metrics.baseMargin,
    marginVertical: Metrics.baseMargin,
    paddingHorizontal: Metrics.phoneContentMargin,
  },
});
