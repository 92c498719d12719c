import { type ComponentType, useEffect } from "react";
import { useDispatch, useSelector } from "react-redux";
import { useBlog } from "@/content/database/useStoredItem";
import type { BlogArticle } from "@/content/model/article/BlogArticle";
import {
  actionFetchBlogArticle,
  actionFetchMarketLiveBlogArticle,
} from "@/content/state/blogRequests";
import { selectLiveBlogUrn } from "@/content/state/stockMarketSettings";
import { type RealmItem, type RealmState, selectBlogRealmItem } from "@/core/state/realm";
import { ErrorBoundary } from "@/design/components/ErrorBoundary/ErrorBoundary";

type BlogLoaderProps = {
  urn?: string;
  /** Whether the blog is fetched from the server, in addition to being read from local storage. */
  fetch?: boolean;
};

/** The props that `withBlog` adds to those of the wrapped component. */
type LoadedBlogProps = {
  blog?: BlogArticle;
  realmItem?: RealmItem;
  /** The URN of the latest live blog about the markets. */
  liveBlogUrn?: string;
  fetchBlog: (urn: string) => void;
  fetchLiveBlog: (urn: string) => void;
  /** Fetches the blog again if `fetch` is set, and does nothing otherwise. */
  onRefresh: () => void;
};

/** Passes the stored blog for the `urn` prop to a component, and re-renders when it changes. */
export function withBlog<Props extends BlogLoaderProps>(
  Component: ComponentType<Props & LoadedBlogProps>,
): ComponentType<Props> {
  return function BlogLoader(props: Props) {
    const { urn, fetch } = props;
    const dispatch = useDispatch();
    const refresh = () => {
      if (urn && fetch) dispatch(actionFetchBlogArticle(urn));
    };
    useEffect(refresh, [urn, fetch, dispatch]);
    const loaded: LoadedBlogProps = {
      blog: useBlog(urn),
      realmItem: useSelector((state: { realm: RealmState }) =>
        urn ? selectBlogRealmItem(state, urn) : undefined,
      ),
      liveBlogUrn: useSelector(selectLiveBlogUrn),
      fetchBlog: (other) => dispatch(actionFetchBlogArticle(other)),
      fetchLiveBlog: (other) => dispatch(actionFetchMarketLiveBlogArticle(other)),
      onRefresh: refresh,
    };
    return (
      <ErrorBoundary>
        <Component {...props} {...loaded} />
      </ErrorBoundary>
    );
  };
}
