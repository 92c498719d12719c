import type { Audio } from "@/content/model/article/Embedded";
import type { PodcastClip } from "@/content/model/media/Podcast";
import { getIdFromPodcastClip } from "@/core/mapping/urn";

/**
 * Reads a paragraph's content, which is an object in a server response but a JSON string in local
 * storage.
 */
export function readRecord<Item>(content: unknown): Item | undefined {
  if (typeof content !== "string") return (content ?? undefined) as Item | undefined;
  try {
    return (JSON.parse(content) ?? undefined) as Item | undefined;
  } catch {
    return undefined;
  }
}

/**
 * Returns the playable podcast clip for an audio paragraph. Audio that is not a podcast episode has
 * no clip, so one is built from its URL and caption.
 */
export const recordingOf = ({ clip, urn, sourceUrl = "", caption }: Audio): PodcastClip =>
  clip ?? {
    url: sourceUrl,
    audioUrl: sourceUrl,
    urn,
    title: caption,
    duration: 0,
    mediaId: getIdFromPodcastClip(urn) ?? urn,
    sponsored: false,
  };
