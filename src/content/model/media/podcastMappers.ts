/*
 * Converts podcast episodes, with their playlists, programs and chapters, from the server's JSON.
 * PodcastClipMapper maps an episode and calls the playlist and chapter mappers, and each playlist
 * in turn maps its program. Several fields are renamed on the way, and some come from the nested
 * `customFieldData`.
 */
import { copyMapper } from "@/core/mapping/copyMapper";
import { copyTexts } from "@/core/mapping/copyTexts";
import { Mapper } from "@/core/mapping/Mapper";
import type { Json } from "@/core/mapping/optional";
import { copyDeepProperty } from "@/core/mapping/properties";
import { toFigure } from "@/core/mapping/toFigure";
import { toFlag } from "@/core/mapping/toFlag";
import { toText } from "@/core/mapping/toText";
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

/**
 * `directoryLinks` is an object even if the JSON has none, and it holds links for the platforms in
 * `podcastPlatforms` alone. A new platform has to be added there to be read.
 */
export const PodcastPlaylistMapper = new Mapper<PodcastPlaylist>(
  "PodcastPlaylistMapper",
  (json, view) => ({
    mediaId: copyTexts(json, ["id"]).id,
    ...copyTexts(json, [], ["title", "description"]),
    albumArtUri: toText(json.artworkUrl),
    directoryLinks: copyTexts((json.directoryLinks as Json) ?? {}, [], podcastPlatforms),
    sponsored: toFlag(json.sponsored),
    hideInOverviews: copyDeepProperty(json, ["customFieldData", "hideinoverviews"], false),
    premium: copyDeepProperty(json, ["customFieldData", "premium"], false),
    program: PodcastProgramMapper.map(view.program),
  }),
);

export const PodcastClipMapper = new Mapper<PodcastClip>("PodcastClipMapper", (json) => {
  // The playlists are mapped first because the subtitle is taken from them. It is the program name
  // of the first playlist: with programs "A" and "B" in that order, the subtitle is "A". Without
  // playlists or a program it is undefined.
  const playlists = PodcastPlaylistMapper.mapArray(json.playlists);
  return {
    mediaId: copyTexts(json, ["id"]).id,
    ...copyTexts(json, ["audioUrl"], ["title", "description", "descriptionHtml"]),
    subtitle: playlists?.[0]?.program?.name,
    duration: toFigure(json.durationSeconds),
    episode: toFigure(json.episode),
    season: toFigure(json.season),
    albumArtUri: toText(json.imageUrl),
    publishedAt: toText(json.publishedUtc),
    shareUrl: toText(copyDeepProperty(json, ["customFieldData", "articleshareurl"])),
    playlists,
    sponsored: copyDeepProperty(json, ["customFieldData", "sponsored-playlist"]),
    chapters: PodcastChaptersMapper.mapArray(json.chapters),
  };
});
