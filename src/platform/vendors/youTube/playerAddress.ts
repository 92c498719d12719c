import { serviceValue } from "../../system/buildConfig";

/** Where the site itself has its player, in the form that sets no cookies before it plays. */
const PUBLIC_PLAYER = "https://www.youtube-nocookie.com/embed";

/** The page of the site's own player. */
export const playerAddress = (videoId: string, start = 0): string =>
  `${serviceValue("youTubePlayerUrl") || PUBLIC_PLAYER}/${encodeURIComponent(videoId)}?playsinline=1&enablejsapi=1&start=${start}`;
