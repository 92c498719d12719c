import { queryClient } from "@/core/http/queryClient";

/** The prefix of the query keys of all podcast lists. */
export const podcastsKey = ["podcasts"];

/** Refetches the podcast lists, whose content depends on who is logged in. */
export const refreshPodcasts = (): Promise<void> =>
  queryClient.invalidateQueries({ queryKey: podcastsKey });
