import type { Ref } from "react";
import type { VideoPlaylist } from "@/content/model/NewsItem";

export type VideoCarouselHandle = { trackVisibility: (isVisible: boolean) => void };

type VideoCarouselProps = {
  ref?: Ref<VideoCarouselHandle>;
  videoPlaylist: VideoPlaylist;
  width: number;
};

/** The row of short videos; there is no player for them yet. */
export const VideoCarousel = (_props: VideoCarouselProps) => null;
