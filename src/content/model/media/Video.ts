export type Video = {
  urn: string;
  /** The numeric id from the video's URN, as a string. */
  videoId: string;
  agency?: string;
  /** The duration in seconds. */
  duration?: number;
  playbackId?: string;
  playbackUrl?: string;
  title?: string;
  thumbnailUrl?: string;
  animatedGifUrl?: string;
  ctaUrl?: string;
  isSponsoredContent?: boolean;
  /** The creation date, formatted for display. */
  createdAt?: string;
  deeplinkUrl?: string;
  series: { urn?: string; name?: string };
};
