export type PodcastProgram = { id?: string; name?: string; urn?: string };

export type PodcastChapter = { id?: string; name?: string; position?: string };

export const podcastPlatforms = [
  "amazonMusic",
  "applePodcasts",
  "googlePodcasts",
  "spotify",
  "stitcher",
  "tuneIn",
  "googlePlay",
  "rssFeed",
  "iheart",
] as const;

export type PodcastPlatform = (typeof podcastPlatforms)[number];

export type PodcastPlaylist = {
  mediaId: string;
  title?: string;
  description?: string;
  albumArtUri?: string;
  directoryLinks: Partial<Record<PodcastPlatform, string>>;
  sponsored?: boolean;
  hideInOverviews?: boolean;
  premium?: boolean;
  program?: PodcastProgram;
};

/** One podcast episode. */
export type PodcastClip = {
  mediaId: string;
  audioUrl: string;
  title?: string;
  /** The name of the podcast that the episode belongs to. */
  subtitle?: string;
  description?: string;
  descriptionHtml?: string;
  /** The podcast episode's duration in seconds. */
  duration?: number;
  episode?: number;
  season?: number;
  albumArtUri?: string;
  publishedAt?: string;
  shareUrl?: string;
  playlists?: PodcastPlaylist[];
  sponsored?: boolean;
  chapters?: PodcastChapter[];
  /** `urn` and `url` are set for the audio of an article, but not for a podcast episode. */
  urn?: string;
  url?: string;
};
