import type { YouTubeVideo } from "@/content/model/Embedded";

/** A video of the video site; draws nothing yet. */
export function YoutubeIFrame(_props: { video: YouTubeVideo }) {
  return null;
}
