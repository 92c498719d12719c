import { WebView } from "../../views/webView";
import { playerAddress } from "./playerAddress";
import type { YouTubePlayerProps } from "./types";

/** The site's own player, with its controls. */
export const YouTubePlayer = ({ videoId, start, title, height }: YouTubePlayerProps) => (
  <WebView
    source={{ uri: playerAddress(videoId, start) }}
    title={title}
    scrollEnabled={false}
    style={{ height }}
  />
);
