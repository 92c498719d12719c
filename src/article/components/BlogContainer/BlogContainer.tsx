import { useEffect, useEffectEvent, useRef } from "react";
import { TrackingLocation } from "@/analytics/state/trackingActions";
import { useBlog } from "@/content/database/useStoredItem";
import { actionFetchBlogArticle } from "@/content/state/blogRequests";
import { ActionStatusEnum } from "@/core/state/actionStatuses";
import { type ArticleContainerProps, useArticlePage } from "../ArticleContainer/useArticlePage";
import { BlogPage } from "./BlogPage";
import { type BlogMoment, blogViewAfter } from "./blogViewAfter";

type BlogContainerProps = ArticleContainerProps & {
  /** The URN of the post to scroll to when the blog opens. */
  postUrn?: string;
};

/** Fetches a live blog once and re-renders it whenever its stored copy changes. */
export function BlogContainer({ postUrn, ...props }: BlogContainerProps) {
  const { urn, articleContext, isSwiperFocused, onFocusTracking } = props;
  const blog = useBlog(urn);
  const { page, fetchStatus } = useArticlePage(props, {
    item: blog,
    fetchAction: actionFetchBlogArticle(urn),
    cacheLocation: TrackingLocation.TRACK_BLOG_CACHE,
  });

  const moment: BlogMoment = {
    access: page.access.status,
    hasAccess: page.access.hasAccess,
    isSwiperFocused: Boolean(isSwiperFocused),
  };
  const lastMoment = useRef(moment);
  const trackChange = useEffectEvent(() => {
    const view = blogViewAfter(lastMoment.current, moment, articleContext);
    lastMoment.current = moment;
    if (view) onFocusTracking(view.transitionType, moment.hasAccess, view.trackingLocation);
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: Track each access or focus change.
  useEffect(() => trackChange(), [moment.access, moment.hasAccess, moment.isSwiperFocused]);

  const isLoading = !fetchStatus || fetchStatus === ActionStatusEnum.RUNNING;
  return <BlogPage {...page} blog={blog} isLoading={isLoading} postUrn={postUrn} />;
}
