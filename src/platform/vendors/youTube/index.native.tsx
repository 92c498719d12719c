import { buildValue } from "../../system/buildConfig";
import { WebView } from "../../views/webView";
import { playerAddress } from "./playerAddress";
import type { YouTubePlayerProps } from "./types";

/** The player refuses to run outside a page of some website. */
const page = (address: string) => `<!DOCTYPE html>
<meta name="viewport" content="width=device-width, initial-scale=1">
<style>body{margin:0;background:#000}iframe{width:100vw;height:100vh;border:0}</style>
<iframe src="${address.replaceAll("&", "&amp;")}" allow="autoplay; encrypted-media" allowfullscreen></iframe>`;

export const YouTubePlayer = ({ videoId, start, title, height, onLink }: YouTubePlayerProps) => (
  <WebView
    source={{ html: page(playerAddress(videoId, start)), baseUrl: buildValue("WEBSITE") }}
    title={title}
    onLink={onLink}
    scrollEnabled={false}
    style={{ height }}
  />
);
