import { copyMapper } from "@/core/mapping/copyMapper";
import { Mapper } from "@/core/mapping/Mapper";
import type { Json } from "@/core/mapping/optional";
import { copyDeepProperty, copyObjectProperties } from "@/core/mapping/properties";
import {
  type PodcastChapter,
  type PodcastClip,
  type PodcastPlaylist,
  type PodcastProgram,
  podcastPlatforms,
} from "./Podcast";

export const PodcastProgramMapper = copyMapper<PodcastProgram>(
  "PodcastProgramMapper",
  [],
  ["id", "name", "urn"],
);

export const PodcastChaptersMapper = copyMapper<PodcastChapter>(
  "PodcastChaptersMapper",
  [],
  ["id", "name", "position"],
);

export const PodcastPlaylistMapper = new Mapper<PodcastPlaylist>(
  "PodcastPlaylistMapper",
  (json, view) => ({
    mediaId: json.id,
    title: json.title,
    description: json.description,
    albumArtUri: json.artworkUrl,
    directoryLinks: copyObjectProperties((json.directoryLinks as Json) ?? {}, [], podcastPlatforms),
    sponsored: json.sponsored,
    hideInOverviews: copyDeepProperty(json, ["customFieldData", "hideinoverviews"], false),
    premium: copyDeepProperty(json, ["customFieldData", "premium"], false),
    program: PodcastProgramMapper.map(view.program),
  }),
);

export const PodcastClipMapper = new Mapper<PodcastClip>("PodcastClipMapper", (json) => {
  const playlists = PodcastPlaylistMapper.mapArray(json.playlists);
  return {
    mediaId: json.id,
    audioUrl: json.audioUrl,
    title: json.title,
    subtitle: playlists?.[0]?.program?.name,
    description: json.description,
    descriptionHtml: json.descriptionHtml,
    duration: json.durationSeconds,
    episode: json.episode,
    season: json.season,
    albumArtUri: json.imageUrl,
    publishedAt: json.publishedUtc,
    shareUrl: copyDeepProperty(json, ["customFieldData", "articleshareurl"]),
    playlists,
    sponsored: copyDeepProperty(json, ["customFieldData", "sponsored-playlist"]),
    chapters: PodcastChaptersMapper.mapArray(json.chapters),
  };
});
