import type { PodcastChapter } from "@/content/model/media/Podcast";
import { getTimeInSeconds } from "@/design/formats/dates";

/** Returns a chapter's start in seconds, or the episode's end if the start time is invalid. */
export function startOfChapter({ position }: PodcastChapter, duration: number): number {
  const start = getTimeInSeconds(position);
  return start === undefined || Number.isNaN(start) ? duration : start;
}

/** Returns the index of the chapter at the playback position, or -1. */
export function findChapter(
  chapters: readonly PodcastChapter[],
  position: number,
  duration: number,
): number {
  const starts = [...chapters.map((it) => startOfChapter(it, duration)), duration].map(Math.floor);
  return chapters.findIndex((_it, at) => position >= starts[at] && position < starts[at + 1]);
}
