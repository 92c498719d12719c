import type { StyleProp, ViewStyle } from "react-native";
import { useStoredBlog } from "@/content/database/useStoredItem";
import type { FontClass } from "@/design/theme/FontClass";
import { NavigationService } from "@/navigation/navigationService";
import type { ArticleCellTypes } from "../../model/ArticleCellTypes";
import type { ArticlePress } from "../../model/ArticlePress";
import { ArticleCell } from "../ArticleCell/ArticleCell";
import { ArticleCellContext } from "../ArticleCellParts/ArticleCellContext";
import { ArticleCellSkeletonLoader } from "../ArticleCellSkeletonLoader/ArticleCellSkeletonLoader";

type BlogArticleCellProps = {
  urn: string;
  cellType: ArticleCellTypes;
  width?: number;
  index?: number;
  testID?: string;
  fontStyle?: FontClass;
  hideSeparator?: boolean;
  showImage?: boolean;
  onPress?: ArticlePress;
  hideSkeletonLoader?: boolean;
  /** The style of the placeholder that is shown while the live blog loads. */
  style?: StyleProp<ViewStyle>;
};

const openBlog = (urn: string) => NavigationService.navigate("Article", { urn });

/** Renders a stored live blog as a list cell. Use the URN as the React key. */
export function BlogArticleCell({
  urn,
  index,
  testID,
  onPress = openBlog,
  hideSkeletonLoader,
  style,
  ...cell
}: BlogArticleCellProps) {
  const { item: article, isMissing } = useStoredBlog(urn);
  if (!article)
    return (hideSkeletonLoader ?? isMissing) ? null : <ArticleCellSkeletonLoader style={style} />;
  return (
    <ArticleCellContext value={{ article, index, testID }}>
      <ArticleCell {...cell} article={article} index={index} onPress={onPress} />
    </ArticleCellContext>
  );
}
