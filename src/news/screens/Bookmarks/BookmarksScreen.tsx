import { SnowplowPage } from "@/analytics/model/pages";
import { useTabView } from "@/navigation/usePageView";
import { BookmarksContainer } from "./BookmarksContainer";

/** Lists the articles that the reader has saved for later. */
export function BookmarksScreen() {
  useTabView(SnowplowPage.PROFILE_ARCHIVE);
  return <BookmarksContainer />;
}
