import type { PodcastChapter } from "@/content/model/media/Podcast";
import { getTimeInSeconds } from "@/design/formats/dates";

/** Seconds; a chapter that does not tell its place begins at the end. */
export function startOfChapter({ position }: PodcastChapter, duration: number): number {
  const start = getTimeInSeconds(position);
  return start === undefined || Number.isNaN(start) ? duration : start;
}

/** The place in the list of the chapter that is heard, or -1. */
export function findChapter(
  chapters: readonly PodcastChapter[],
  position: number,
  duration: number,
): number {
  const starts = [...chapters.map((it) => startOfChapter(it, duration)), duration].map(Math.floor);
  return chapters.findIndex((_it, at) => position >= starts[at] && position < starts[at + 1]);
}
