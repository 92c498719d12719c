import type { Audio } from "@/content/model/article/Embedded";
import type { PodcastClip } from "@/content/model/media/Podcast";
import { getIdFromPodcastClip } from "@/core/mapping/urn";

/** Reads a paragraph's content, which is a JSON string once stored and an object before that. */
export function readRecord<Item>(content: unknown): Item | undefined {
  if (typeof content !== "string") return (content ?? undefined) as Item | undefined;
  try {
    return (JSON.parse(content) ?? undefined) as Item | undefined;
  } catch {
    return undefined;
  }
}

/** Returns the clip of an audio paragraph, and builds one if the audio is not a podcast episode. */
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
