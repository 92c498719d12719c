import type { VideoSource } from "./types";

/** Whether the source is an HLS playlist and not a video file. */
export function isPlaylist({ address, isStream = false }: VideoSource): boolean {
  const ending = /^[^?#]*\.([a-z]\w*)(?=[?#]|$)/i.exec(address)?.[1].toLowerCase();
  return ending ? ending === "m3u8" : isStream;
}
