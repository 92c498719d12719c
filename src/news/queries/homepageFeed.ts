import { type Query, useQuery } from "@tanstack/react-query";
import { useEffect } from "react";
import { useDispatch, useSelector } from "react-redux";
import type { Dispatch } from "redux";
import { storeFeedContent } from "@/content/database/storeFeedContent";
import type { NewsFeed } from "@/content/model/feed/NewsFeed";
import { NewsFeedMapper } from "@/content/model/feed/NewsFeedMapper";
import { NewsItemType } from "@/content/model/feed/NewsItemType";
import { ApiConfig } from "@/core/config/endpoints";
import { useAxios } from "@/core/http/AxiosContext";
import type { HttpClient } from "@/core/http/createHttpClient";
import { isOfEarlierRun } from "@/core/http/queryClient";
import { actionSetVideoPlaylist, selectVideoPlaylist } from "@/media/state/video";

const getVideos = (feed: NewsFeed) =>
  feed.newsItems.find(({ type }) => type === NewsItemType.VIDEO_PLAYLIST)?.videoPlaylist?.videos;

/** Fetches the home feed and resolves after all of its articles and blogs are stored. */
async function fetchHomepageFeed(http: HttpClient, dispatch: Dispatch): Promise<NewsFeed> {
  const { data } = await http.get(ApiConfig.endpoints.GET_HOME_NEWS_FEED.path);
  const mapped = NewsFeedMapper.map(data, true, { ignoreHeadlines: false });
  if (!mapped) throw new Error("The home feed cannot be read");
  const { newsFeed, articles, blogArticles } = mapped;
  dispatch(actionSetVideoPlaylist(getVideos(newsFeed)));
  await storeFeedContent(dispatch, articles, blogArticles);
  return newsFeed;
}

/** A home feed that was fetched in this session stays fresh for this many milliseconds. */
const FRESH = 5000;
const freshnessOf = ({ state }: Query<NewsFeed>) =>
  isOfEarlierRun(state.dataUpdatedAt) ? 0 : FRESH;

export const homepageQuery = (http: HttpClient, dispatch: Dispatch) => ({
  queryKey: ["homepage"],
  queryFn: () => fetchHomepageFeed(http, dispatch),
  staleTime: freshnessOf,
});

export function useHomepageFeed() {
  const http = useAxios();
  const dispatch = useDispatch();
  const query = useQuery(homepageQuery(http, dispatch));

  // After a restart the home feed comes from the persisted cache, but the video playlist in Redux
  // is empty. The playlist is therefore rebuilt from the cached feed.
  const hasVideos = Boolean(useSelector(selectVideoPlaylist));
  const videos = query.data && getVideos(query.data);
  useEffect(() => {
    if (!hasVideos && videos) dispatch(actionSetVideoPlaylist(videos));
  }, [hasVideos, videos, dispatch]);
  return query;
}
