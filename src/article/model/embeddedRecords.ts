import type { Audio } from "@/content/model/article/Embedded";
import type { PodcastClip } from "@/content/model/media/Podcast";
import { getIdFromPodcastClip } from "@/core/mapping/urn";

/** The record that a paragraph carries as JSON text, or as itself before it was stored. */
export function readRecord<Item>(content: unknown): Item | undefined {
  if (typeof content !== "string") return (content ?? undefined) as Item | undefined;
  try {
    return (JSON.parse(content) ?? undefined) as Item | undefined;
  } catch {
    return undefined;
  }
}

/** What an audio paragraph plays; an article's own recording is no episode of a podcast. */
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
