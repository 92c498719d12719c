import { actionSetMorningPodcast, actionSetMorningPodcastShow, podcastReducer } from "./podcast";

test("a closed morning episode stays hidden until the next one", () => {
  const empty = podcastReducer(undefined, { type: "@@INIT" });
  expect(podcastReducer(empty, actionSetMorningPodcastShow(true))).toBe(empty);

  let state = podcastReducer(empty, actionSetMorningPodcast("monday"));
  expect(state.morningPodcast).toEqual({ urn: "monday", show: true });
  state = podcastReducer(state, actionSetMorningPodcastShow(false));
  state = podcastReducer(state, actionSetMorningPodcast("monday"));
  expect(state.morningPodcast?.show).toBe(false);
  state = podcastReducer(state, actionSetMorningPodcast("tuesday"));
  expect(state.morningPodcast).toEqual({ urn: "tuesday", show: true });
});
