import { type RouteProp, useRoute } from "@react-navigation/native";
import { useEffect, useState } from "react";
import { useDispatch, useSelector, useStore } from "react-redux";
import { getSnowplowPageBySource } from "@/analytics/model/articlePages";
import { SnowplowArticleSource } from "@/analytics/model/vocabulary";
import { actionTrackPageView } from "@/analytics/state/trackingActions";
import { firebaseItemView } from "@/core/log/firebaseEvents";
import { isUrnType, UrnType } from "@/core/mapping/urn";
import { actionAddRecentlyReadArticle } from "@/core/state/recentlyRead";
import { actionSetArticleStockViewed, selectUserIsLoggedIn } from "@/core/state/user";
import { Screen } from "@/navigation/components/Screen/Screen";
import type { RootRoutes } from "@/navigation/model/routes";
import { useNavigation } from "@/navigation/useNavigation";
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
  // biome-ignore lint/correctness/useExhaustiveDependencies: It runs once per opened article.
  useEffect(() => markAsRead(urn), [urn]);

  const onPageChanged = (shownUrn: string) => {
    markAsRead(shownUrn);
    // The route keeps the visible article, so that the URL shows it and a login returns to it.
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
  // The list is read once, so that newly fetched articles never shift the swiper's pages.
  const [urns] = useState(() => chooseArticleUrns(getState(), isLoggedIn, params));

  if (!urns) return <Page urn={first} context={ArticleContext.STAND_ALONE} />;
  return (
    <Swiper
      urns={urns}
      startingIndex={urns.lastIndexOf(first)}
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
  // Each page reads the route params itself, so that updating them on a swipe re-renders fewer
  // pages.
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
      firebaseItemView("Article", urn);
    });
  };
  const page = { urn, articleContext: context, isSwiperFocused, onFocusTracking: trackPage };
  if (isUrnType(urn, UrnType.BLOG)) return <BlogContainer {...page} postUrn={postUrn} />;
  return <ArticleContainer {...page} />;
}
