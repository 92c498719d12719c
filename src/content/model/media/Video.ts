export type Video = {
  urn: string;
  /** The numeric id from the video's URN, as a string. */
  videoId: string;
  agency?: string;
  /** The video's duration in seconds. */
  duration?: number;
  playbackId?: string;
  playbackUrl?: string;
  title?: string;
  thumbnailUrl?: string;
  animatedGifUrl?: string;
  ctaUrl?: string;
  isSponsoredContent?: boolean;
  /** The video's creation date, formatted for display. */
  createdAt?: string;
  deeplinkUrl?: string;
  series: { urn?: string; name?: string };
};
