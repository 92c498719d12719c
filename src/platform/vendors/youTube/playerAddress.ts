import { serviceValue } from "../../system/buildConfig";

/** YouTube's embed URL, in the variant that sets no cookies before playback. */
const PUBLIC_PLAYER = "https://www.youtube-nocookie.com/embed";

/** Returns the URL of YouTube's embedded player for a video. */
export const playerAddress = (videoId: string, start = 0): string =>
  `${serviceValue("youTubePlayerUrl") || PUBLIC_PLAYER}/${encodeURIComponent(videoId)}?playsinline=1&enablejsapi=1&start=${start}`;
