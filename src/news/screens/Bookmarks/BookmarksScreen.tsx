import { SnowplowPage } from "@/analytics/model/pages";
import { useTabView } from "@/navigation/usePageView";
import { BookmarksContainer } from "./BookmarksContainer";

/** The articles that the reader saved for later. */
export function BookmarksScreen() {
  useTabView(SnowplowPage.PROFILE_ARCHIVE);
  return <BookmarksContainer />;
}
