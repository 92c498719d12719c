import { queryClient } from "@/core/http/queryClient";

/** What the keys of all podcast lists begin with. */
export const podcastsKey = ["podcasts"];

/** Another reader may hear other podcasts. */
export const refreshPodcasts = (): Promise<void> =>
  queryClient.invalidateQueries({ queryKey: podcastsKey });
