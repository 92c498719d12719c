import { type QueryKey, useQuery } from "@tanstack/react-query";
import { useDispatch } from "react-redux";
import { storeFeedContent } from "@/content/database/storeFeedContent";
import { NewsItemType } from "@/content/model/feed/NewsItemType";
import { isVanta } from "@/core/config/buildConfig";
import { buildEndpointUrl } from "@/core/config/buildRequest";
import { ApiConfig } from "@/core/config/endpoints";
import { useAxios } from "@/core/http/AxiosContext";
import { ArticleFeedMapper, type MireloItem } from "../model/ArticleFeedMapper";

const { GET_MIRELO_GUIDE, GET_MIRELO_OVERVIEW, GET_TAXONOMY_FEED } = ApiConfig.endpoints;

/**
 * The list index at which the block of links to the food and travel guides is inserted, per feed.
 */
const GUIDE_PLACE = { overview: 9, guide: 2 };

const guideAt = (place: number): MireloItem => ({
  urn: "urn:mirelo:guide",
  type: NewsItemType.MIRELO_GUIDE,
  position: place + 1,
});

/** Fetches a magazine feed. The query resolves after all of the feed's articles are stored. */
function useMireloFeed(queryKey: QueryKey, url: string, guidePlace?: number) {
  const http = useAxios();
  const dispatch = useDispatch();
  return useQuery({
    queryKey,
    queryFn: async () => {
      const { data } = await http.get(url);
      const feed = ArticleFeedMapper.map(data, true);
      if (!feed) throw new Error("The magazine's page cannot be read");
      await storeFeedContent(dispatch, feed.articles, []);
      if (guidePlace === undefined) return feed.newsItems;
      return feed.newsItems.toSpliced(guidePlace, 0, guideAt(guidePlace));
    },
  });
}
export type MireloFeedQuery = ReturnType<typeof useMireloFeed>;

export const useMireloOverview = () =>
  useMireloFeed(["mireloOverview"], GET_MIRELO_OVERVIEW.path, GUIDE_PLACE.overview);

/** Fetches the magazine's articles about one topic. */
export const useMireloCategory = (taxonomyUrns: string) =>
  useMireloFeed(
    ["mireloCategory", taxonomyUrns],
    buildEndpointUrl(GET_TAXONOMY_FEED, { section: "mirelo", taxonomyUrns }),
  );

export const useMireloGuide = () =>
  useMireloFeed(
    ["mireloGuide"],
    buildEndpointUrl(GET_MIRELO_GUIDE, {
      guideAgency: isVanta() ? "mirelo_nl_guide" : "mirelo_fr_guide",
    }),
    GUIDE_PLACE.guide,
  );
