import { serviceValue } from "../buildConfig";

/** The page of the site's own player. */
export const playerAddress = (videoId: string, start = 0): string =>
  `${serviceValue("youTubePlayerUrl")}/${encodeURIComponent(videoId)}?playsinline=1&start=${start}`;
