import { type RouteProp, useRoute } from "@react-navigation/native";
import { getNodeSnowplowPage } from "@/analytics/model/feedTracking";
import type { FeedParams } from "@/navigation/model/routes";
import { usePageView } from "@/navigation/usePageView";
import { NewsNodefeed } from "./NewsNodefeed";

/** Shows the latest articles of a newspaper section, or of one subsection (node). */
export function NewsNodefeedScreen() {
  const { section, node } = useRoute<RouteProp<Record<string, FeedParams>>>().params;
  usePageView(getNodeSnowplowPage(section, node));
  return <NewsNodefeed section={section} node={node} />;
}
