import { type StyleProp, View, type ViewStyle } from "react-native";
import { useSelector } from "react-redux";
import { useArticle } from "@/content/database/useStoredItem";
import { NewsSection } from "@/content/model/article/Article";
import type { AspectRatio } from "@/core/config/images";
import { type RecentlyReadState, selectArticleIsRead } from "@/core/state/recentlyRead";
import type { UserState } from "@/core/state/user";
import { NewsTestIds } from "@/design/testIds/news";
import type { FontClass } from "@/design/theme/FontClass";
import type { MireloFontClass } from "@/design/theme/MireloFontClass";
import type { ArticleCellTypes } from "../../model/ArticleCellTypes";
import type { ArticlePress } from "../../model/ArticlePress";
import { ArticleCell } from "../ArticleCell/ArticleCell";
import { ArticleCellContext, partId } from "../ArticleCellParts/ArticleCellContext";
import { ArticleCellSkeletonLoader } from "../ArticleCellSkeletonLoader/ArticleCellSkeletonLoader";
import { MireloArticleCell } from "../MireloArticleCell/MireloArticleCell";
import { ClosableView } from "./ClosableView";

type ArticleCellContainerProps = {
  urn: string;
  cellType: ArticleCellTypes;
  /** The cell's place in its list. */
  index?: number;
  /** Stands before the test ids of the cell's parts. */
  testID?: string;
  /** Also asks the server for the article. */
  fetchArticle?: boolean;
  onPress?: ArticlePress;
  /** Gives saved articles the icon that takes them out of the list. */
  onClosePress?: () => void;
  /** Taken out: the cell closes, and opens again when that comes to nothing. */
  isClosed?: boolean;
  /** In place of the article's own, to choose between the paper's and the magazine's look. */
  section?: string;
  style?: StyleProp<ViewStyle>;
  hideSkeletonLoader?: boolean;
  width?: number;
  imageWidth?: number;
  aspectRatio?: AspectRatio;
  numberOfLinesTitle?: number;
  hideBadges?: boolean;
  hideSeparator?: boolean;
  hideInvestorLabel?: boolean;
  fontStyle?: FontClass | MireloFontClass;
  showImage?: boolean;
};

/** Draws the stored article of a URN in any list. Key it by the URN. */
export function ArticleCellContainer({
  urn,
  cellType,
  index,
  testID,
  fetchArticle,
  onPress,
  onClosePress,
  isClosed = false,
  section,
  style,
  hideSkeletonLoader = false,
  fontStyle,
  showImage,
  hideInvestorLabel,
  aspectRatio,
  numberOfLinesTitle,
  hideBadges,
  ...shared
}: ArticleCellContainerProps) {
  const article = useArticle(urn, fetchArticle);
  const isRead = useSelector((state: { recentlyRead: RecentlyReadState; user: UserState }) =>
    selectArticleIsRead(state, urn),
  );
  if (!article)
    return hideSkeletonLoader || isClosed ? null : (
      <ArticleCellSkeletonLoader style={[{ width: shared.width }, style]} />
    );

  const cell = { article, index, testID, isRead };
  const id = partId(cell, NewsTestIds.articleCell.view);
  const common = { ...shared, article, index, cellType, onPress };
  const isMagazine = (section || article.section) === NewsSection.MIRELO;
  const drawn = (
    <View style={style}>
      {isMagazine ? (
        <MireloArticleCell
          {...common}
          onClosePress={onClosePress}
          aspectRatio={aspectRatio}
          numberOfLinesTitle={numberOfLinesTitle}
          hideBadges={hideBadges}
          fontClass={fontStyle}
        />
      ) : (
        <ArticleCell
          {...common}
          onClosePress={onClosePress}
          fontStyle={fontStyle as FontClass}
          showImage={showImage}
          hideInvestorLabel={hideInvestorLabel}
        />
      )}
    </View>
  );
  return (
    <ArticleCellContext value={cell}>
      {onClosePress ? (
        <ClosableView isClosed={isClosed} testID={id}>
          {drawn}
        </ClosableView>
      ) : (
        <View testID={id}>{drawn}</View>
      )}
    </ArticleCellContext>
  );
}
