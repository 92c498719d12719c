import type { ReactElement, ReactNode } from "react";
import { NavigationService } from "@/navigation/navigationService";
import { usePageView } from "@/navigation/usePageView";
import { describeClick, describePage, type FeedTracking } from "../../model/feedTracking";
import { useMireloCategory } from "../../queries/mireloFeeds";
import { MireloFeed } from "../MireloFeed/MireloFeed";

type TopicFeedProps = {
  taxonomyUrn: string;
  /** The name of the list in analytics events. */
  category: string;
  tracking: FeedTracking;
  skeleton: ReactElement;
  header?: ReactNode;
  isPlain?: boolean;
  keepsAds?: boolean;
};

/** Lists the magazine's articles about one topic. */
export function TopicFeed({ taxonomyUrn, category, tracking, ...list }: TopicFeedProps) {
  const query = useMireloCategory(taxonomyUrn);
  usePageView(tracking.page, describePage(tracking.page, category));
  return (
    <MireloFeed
      // The React key remounts the article list when the topic changes, which scrolls it to the
      // top.
      key={taxonomyUrn}
      {...list}
      query={query}
      onArticlePress={(urn, articleUrns) =>
        NavigationService.navigate("Article", {
          urn,
          articleUrns,
          action: describeClick(tracking.click, category),
          ...describePage(tracking.articlePage, category),
        })
      }
    />
  );
}
