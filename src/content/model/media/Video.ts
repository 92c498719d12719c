export type Video = {
  urn: string;
  /** The number in the URN, as text. */
  videoId: string;
  agency?: string;
  /** In seconds. */
  duration?: number;
  playbackId?: string;
  playbackUrl?: string;
  title?: string;
  thumbnailUrl?: string;
  animatedGifUrl?: string;
  ctaUrl?: string;
  isSponsoredContent?: boolean;
  /** Ready to show. */
  createdAt?: string;
  deeplinkUrl?: string;
  series: { urn?: string; name?: string };
};
