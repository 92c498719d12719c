import { queryClient } from "@/core/http/queryClient";
import { isTablet } from "@/design/device";
import { TestIds } from "@/design/testIds/kit";
import { NewsTestIds } from "@/design/testIds/news";
import { PodcastTestIds } from "@/design/testIds/podcast";
import { onLeave } from "@/platform/appState";
import { identityProvider } from "@/platform/identityProvider";
import { keepLastPage } from "@/platform/lastPage";

/** Milliseconds after which new stories stand with their pictures, and the reader's start is over. */
const SETTLING = 2000;

const PARTS = {
  home: NewsTestIds.news + TestIds.newsOverview.flatList,
  passing: PodcastTestIds.miniPlayer.view,
};

async function keep(): Promise<void> {
  // Once the reader has logged out in another tab, nothing of theirs is stored by this one.
  if (await identityProvider.isLoginStored().catch(() => false)) keepLastPage(PARTS);
}

/** From now on the next start can show the home page as it was left. Tablets begin with another. */
export function keepHome(): void {
  if (isTablet()) return;
  let timer: ReturnType<typeof setTimeout>;
  const keepSoon = () => {
    clearTimeout(timer);
    timer = setTimeout(keep, SETTLING);
  };
  keepSoon();
  queryClient.getQueryCache().subscribe(({ type, query }) => {
    if (type === "updated" && query.queryKey[0] === "homepage") keepSoon();
  });
  onLeave(keep);
}
