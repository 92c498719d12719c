import { useIsFocused } from "@react-navigation/native";
import { useEffect, useEffectEvent, useState } from "react";
import { StyleSheet, View } from "react-native";
import { useDispatch, useSelector } from "react-redux";
import {
  actionTrackAttentionTimeSelfDescribingEvent,
  TrackingLocation,
} from "@/analytics/state/trackingActions";
import { useArticle, useBlog } from "@/content/database/useStoredItem";
import { actionArticleFetch, actionArticleTypeFetch } from "@/content/state/articleRequests";
import { actionFetchBlogArticle } from "@/content/state/blogRequests";
import {
  type PaywallsState,
  paywallHasAccess,
  paywallHasAccessFetch,
} from "@/content/state/paywalls";
import { appendArticleTypeToUrn, UrnType } from "@/core/mapping/urn";
import {
  isActionStatusOffline,
  isActionStatusRunning,
  isActionStatusSuccess,
} from "@/core/state/actionStatuses";
import { OfflineError } from "@/design/components/errors/OfflineError";
import { Loader } from "@/design/components/Loader/Loader";
import { useFinishAnimations } from "@/design/hooks/useFinishAnimations";
import { ArticlePage } from "../ArticleContainer/ArticlePage";
import { useActiveArticle } from "../ArticleContainer/useActiveArticle";
import { BlogPage } from "../BlogContainer/BlogPage";
import type { ArticlePageProps } from "../NewsArticleContainer/NewsArticleContainer";
import { WebsiteArticle } from "../WebsiteArticle/WebsiteArticle";
import { chooseLinkedView, isUnknown } from "./chooseLinkedView";
import { useNewStatus } from "./useNewStatus";

type NewsBlogOrArticleContainerProps = {
  /** The number that a blog or an article has; anybody may have written it. */
  id: string;
  /** The address of the link on the website. */
  url?: string;
  /** The post to open a blog at. */
  postUrn?: string;
  /** Lets the reader in without a subscription. */
  accessToken?: string;
  onNavigateBack: () => void;
  onFocusTracking: (urn: string, hasAccess: boolean | undefined, from: TrackingLocation) => void;
};

/** Whatever a link names by its number alone. Key it by the number. */
export const NewsBlogOrArticleContainer = (props: NewsBlogOrArticleContainerProps) =>
  /^\d+$/.test(props.id) ? (
    <Numbered {...props} />
  ) : (
    <Nothing onNavigateBack={props.onNavigateBack} />
  );

function Nothing({ onNavigateBack }: Pick<NewsBlogOrArticleContainerProps, "onNavigateBack">) {
  const leave = useEffectEvent(onNavigateBack);
  useEffect(() => leave(), []);
  return null;
}

function Numbered({
  id,
  url,
  postUrn,
  accessToken,
  onNavigateBack,
  onFocusTracking,
}: NewsBlogOrArticleContainerProps) {
  const dispatch = useDispatch();
  const blogUrn = appendArticleTypeToUrn(id, UrnType.BLOG);
  const articleUrn = appendArticleTypeToUrn(id, UrnType.ARTICLE);
  const blog = useBlog(blogUrn);
  const article = useArticle(articleUrn);
  const item = blog ?? article;
  const urn = blog ? blogUrn : articleUrn;
  const fetches = {
    blogFetch: useNewStatus(actionFetchBlogArticle(blogUrn)),
    articleFetch: useNewStatus(actionArticleFetch(articleUrn)),
  };
  const access = useNewStatus(paywallHasAccessFetch(urn));
  const hasAccess = useSelector((state: { paywalls: PaywallsState }) =>
    paywallHasAccess(state, urn),
  );
  const isNavigationFocused = useIsFocused();
  useActiveArticle(item, true);

  const fetchAll = () => {
    dispatch(actionArticleTypeFetch(id, accessToken));
  };
  useFinishAnimations(fetchAll);

  // Once it can be read it stays, whoever asks for it anew.
  const [isReady, setReady] = useState(false);
  const fetch = blog ? fetches.blogFetch : fetches.articleFetch;
  if (item && fetch && !isActionStatusRunning(fetch) && !isReady) setReady(true);

  const track = useEffectEvent(() =>
    onFocusTracking(urn, hasAccess, TrackingLocation.TRACK_ARTICLE_OR_BLOG_UPDATE),
  );
  const hasItem = item !== undefined;
  useEffect(() => {
    if (hasItem && isActionStatusSuccess(access)) track();
  }, [hasItem, access]);

  const hasText = Boolean(blog ? blog.posts?.length : article?.paragraphs?.length);
  const page: ArticlePageProps = {
    urn,
    isLoading: false,
    isOffline: isActionStatusOffline(fetch) && !hasText,
    isError: isUnknown(fetches),
    hasAccess,
    isAccessLoading: !access || isActionStatusRunning(access),
    isNavigationFocused,
    standaloneArticle: true,
    trackAttentionTime: (...ping) => dispatch(actionTrackAttentionTimeSelfDescribingEvent(...ping)),
    onRefresh: fetchAll,
  };
  switch (chooseLinkedView({ url, hasItem, isReady, ...fetches })) {
    case "website":
      return <WebsiteArticle urn={id} renderUrl={url} title={item?.title} />;
    case "nothing":
      return <Nothing onNavigateBack={onNavigateBack} />;
    case "offline":
      return (
        <View style={styles.fill}>
          <OfflineError onActionPress={fetchAll} />
        </View>
      );
    case "loader":
      return <Loader />;
    default:
      if (blog) return <BlogPage {...page} blog={blog} postUrn={postUrn} />;
      return <ArticlePage {...page} article={article} isLinked />;
  }
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
