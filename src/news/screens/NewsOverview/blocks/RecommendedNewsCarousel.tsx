import { useRef } from "react";
import { View } from "react-native";
import { useDispatch, useSelector } from "react-redux";
import {
  SnowplowActions,
  SnowplowArticleSource,
  SnowplowRecommendationListname,
} from "@/analytics/model/vocabulary";
import { actionTrackRecommendedArticles } from "@/analytics/state/trackingActions";
import type { NewsItem } from "@/content/model/feed/NewsItem";
import { RecommendedNewsUrn } from "@/content/model/feed/syntheticUrns";
import { extractIdFromUrn } from "@/core/mapping/urn";
import { selectUserIsLoggedIn } from "@/core/state/user";
import { useColumnWidth } from "@/design/hooks/useColumnWidth";
import { useRefreshOnFocus } from "@/design/hooks/useRefreshOnFocus";
import { NewsTestIds } from "@/design/testIds/news";
import { i18n } from "@/design/texts/i18n";
import { NewsArticleBlock } from "@/teasers/components/NewsArticleBlock/NewsArticleBlock";
import type { ArticlePress } from "@/teasers/model/ArticlePress";
import { useOnSeen } from "@/teasers/viewability";
import { useRecommendedNews } from "../../../queries/recommendedNews";

type RecommendedNewsCarouselProps = {
  onArticlePress: ArticlePress;
  onBlogPress: ArticlePress;
  paddingBottom: number;
};

/** A carousel of recommended articles that the reader may have missed. */
export function RecommendedNewsCarousel({
  onArticlePress,
  onBlogPress,
  paddingBottom,
}: RecommendedNewsCarouselProps) {
  const dispatch = useDispatch();
  const isLoggedIn = useSelector(selectUserIsLoggedIn);
  const { column } = useColumnWidth();
  const { data, refetch } = useRecommendedNews();
  useRefreshOnFocus(refetch, !isLoggedIn);
  const newsItems = (isLoggedIn && data) || [];

  const track = (action: string, items: readonly NewsItem[]) => {
    if (!items.length) return;
    const [{ recommendationType, requestId, recommendationUserGroup }] = items;
    const ids = items.map(({ urn }) => String(extractIdFromUrn(urn)));
    dispatch(
      actionTrackRecommendedArticles(
        action,
        ids,
        recommendationType,
        requestId,
        SnowplowRecommendationListname.EDITORS_PICK,
        recommendationUserGroup,
      ),
    );
  };

  /** The URNs of the recommended articles that were visible after the carousel was last swiped. */
  const swipedTo = useRef<readonly string[]>([]);
  const onCardsChanged = (slots: (NewsItem | NewsItem[])[]) => {
    const items = slots.flat();
    swipedTo.current = items.map(({ urn }) => urn);
    track(SnowplowActions.IN_VIEW, items);
  };
  const trackInView = () => {
    const seen = newsItems.filter(({ urn }) => swipedTo.current.includes(urn));
    track(SnowplowActions.IN_VIEW, seen.length ? seen : newsItems.slice(0, 1));
  };
  const seenRef = useOnSeen((isSeen) => isSeen && trackInView());

  if (!newsItems.length) return null;
  const source = SnowplowArticleSource.RECOMMENDED_NEWS;
  const articleUrns = newsItems.map(({ urn }) => urn);
  return (
    <View ref={seenRef} style={{ paddingBottom }}>
      <NewsArticleBlock
        articleBlock={{
          urn: RecommendedNewsUrn,
          title: i18n.t("news.personalizedNews"),
          newsItems,
        }}
        renderAsCarousel
        width={column}
        testID={NewsTestIds.newsOverview.recommendedArticleBlock}
        handleArticlePress={(urn, options) =>
          onArticlePress(urn, { redirectUrl: options?.redirectUrl, source, articleUrns })
        }
        onBlogPress={(urn, options) =>
          onBlogPress(urn, {
            redirectUrl: options?.redirectUrl,
            postUrn: options?.postUrn,
            source,
            articleUrns,
          })
        }
        onCarouselVisibleCardsChanged={onCardsChanged}
        trackRecommendationItemOnPress={(item) => item && track(SnowplowActions.CLICK, [item])}
      />
    </View>
  );
}
