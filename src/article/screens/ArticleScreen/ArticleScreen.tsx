import { type RouteProp, useNavigation, useRoute } from "@react-navigation/native";
import { useEffect, useState } from "react";
import { useDispatch, useSelector, useStore } from "react-redux";
import { getSnowplowPageBySource } from "@/analytics/model/articlePages";
import { FirebaseItemType, SnowplowArticleSource } from "@/analytics/model/vocabulary";
import { actionTrackPageView } from "@/analytics/state/trackingActions";
import { firebaseItemView } from "@/core/log/firebaseEvents";
import { isUrnType, UrnType } from "@/core/mapping/urn";
import { actionAddRecentlyReadArticle } from "@/core/state/recentlyRead";
import { actionSetArticleStockViewed, selectUserIsLoggedIn } from "@/core/state/user";
import { Screen } from "@/navigation/components/Screen/Screen";
import type { RootRoutes } from "@/navigation/model/routes";
import { afterInteractions } from "@/platform/system/interactions";
import { ArticleContainer } from "../../components/ArticleContainer/ArticleContainer";
import type { TrackPage } from "../../components/ArticleContainer/useArticlePage";
import { BlogContainer } from "../../components/BlogContainer/BlogContainer";
import { ArticleContext } from "../../model/ArticleContext";
import { chooseArticleUrns, type ListsState } from "./chooseArticleUrns";
import { Swiper } from "./Swiper";

/** Shows an article or live blog, in a swiper with the other items of the list it came from. */
export function ArticleScreen() {
  const { params } = useRoute<RouteProp<RootRoutes, "Article">>();
  const { urn } = params;
  const navigation = useNavigation();
  const dispatch = useDispatch();
  const isLoggedIn = useSelector(selectUserIsLoggedIn);

  const markAsRead = (read: string) => {
    dispatch(actionAddRecentlyReadArticle(read));
    dispatch(actionSetArticleStockViewed());
  };
  // biome-ignore lint/correctness/useExhaustiveDependencies: The effect runs once per article.
  useEffect(() => markAsRead(urn), [urn]);

  const onPageChanged = (shownUrn: string) => {
    markAsRead(shownUrn);
    // The visible article is written to the route params, so that the browser's URL identifies it
    // and the reader returns to it after logging in.
    navigation.setParams({ shownUrn });
  };

  return (
    <Screen style={{ paddingTop: 0 }}>
      <Pages key={`${urn} ${isLoggedIn}`} isLoggedIn={isLoggedIn} onPageChanged={onPageChanged} />
    </Screen>
  );
}

type PagesProps = { isLoggedIn: boolean; onPageChanged: (urn: string) => void };

function Pages({ isLoggedIn, onPageChanged }: PagesProps) {
  const { params } = useRoute<RouteProp<RootRoutes, "Article">>();
  const { getState } = useStore<ListsState>();
  const [first] = useState(params.shownUrn ?? params.urn);
  // The list of articles to swipe through is read only once, so that newly fetched articles do not
  // shift the pages while the reader swipes.
  const [urns] = useState(() => chooseArticleUrns(getState(), isLoggedIn, params));
  const startingIndex = urns.lastIndexOf(first);

  // The list may have lost the article since the reader opened it.
  if (startingIndex < 0) return <Page urn={first} context={ArticleContext.STAND_ALONE} />;
  return (
    <Swiper
      urns={urns}
      startingIndex={startingIndex}
      renderPage={(urn, isSwiperFocused) => (
        <Page
          urn={urn}
          context={urn === first ? ArticleContext.SWIPER_INITIAL : ArticleContext.SWIPER_LOADED}
          isSwiperFocused={isSwiperFocused}
        />
      )}
      onPageChanged={onPageChanged}
    />
  );
}

type PageProps = { urn: string; context: ArticleContext; isSwiperFocused?: boolean };

function Page({ urn, context, isSwiperFocused }: PageProps) {
  // Each page of the swiper reads the route params itself. The params change on every swipe, so
  // passing them down as props would re-render more pages.
  const {
    source = SnowplowArticleSource.NEWS,
    action,
    pageId,
    pageName,
    postUrn,
  } = useRoute<RouteProp<RootRoutes, "Article">>().params;
  const dispatch = useDispatch();
  const trackPage: TrackPage = (transitionType, hasAccess, trackingLocation) => {
    afterInteractions(() => {
      dispatch(
        actionTrackPageView(getSnowplowPageBySource(source), {
          assetUrn: urn,
          transitionType: transitionType ?? action,
          pageId,
          pageName,
          isNonEditorialContent: !hasAccess,
          hasAccess,
          trackingLocation,
        }),
      );
      firebaseItemView(FirebaseItemType.ARTICLE, urn);
    });
  };
  const page = { urn, articleContext: context, isSwiperFocused, onFocusTracking: trackPage };
  if (isUrnType(urn, UrnType.BLOG)) return <BlogContainer {...page} postUrn={postUrn} />;
  return <ArticleContainer {...page} />;
}
