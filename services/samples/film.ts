import { readFile } from "node:fs/promises";
import { join } from "node:path";

/** The sample MP4 files consist of one-second fragments, and measure time in video frames. */
const FRAMES_PER_SECOND = 15;
/** The length in seconds of one HLS segment. */
const PART_SECONDS = 4;

type Film = { header: Buffer; seconds: Buffer[] };
const films = new Map<string, Promise<Film>>();

export const readFilm = (name: string): Promise<Buffer> =>
  readFile(join(__dirname, "media", `${name}.mp4`));

function read(name: string): Promise<Film> {
  const known = films.get(name) ?? readFilm(name).then(split);
  films.set(name, known);
  return known;
}

/** Splits an MP4 file into its header and fragments. Each "moof" box starts a fragment. */
function split(file: Buffer): Film {
  const starts: number[] = [];
  let at = 0;
  while (at < file.length) {
    const name = file.toString("latin1", at + 4, at + 8);
    if (name === "moof" || name === "mfra") starts.push(at);
    at += file.readUInt32BE(at);
  }
  const seconds = starts.slice(0, -1).map((from, index) => file.subarray(from, starts[index + 1]));
  return { header: file.subarray(0, starts[0]), seconds };
}

/** Returns a copy of an MP4 fragment, renumbered and retimed to play at the given second. */
function placeAt(fragment: Buffer, second: number): Buffer {
  const placed = Buffer.from(fragment);
  placed.writeUInt32BE(second + 1, placed.indexOf("mfhd") + 8);
  placed.writeBigUInt64BE(BigInt(second * FRAMES_PER_SECOND), placed.indexOf("tfdt") + 8);
  return placed;
}

/** Returns the HLS playlist that lists a video's segments. */
export function playlist(folder: string, seconds: number): string {
  const parts = Array.from({ length: Math.ceil(seconds / PART_SECONDS) }, (_, index) => [
    `#EXTINF:${Math.min(PART_SECONDS, seconds - index * PART_SECONDS).toFixed(3)},`,
    `${folder}/${index}.m4s`,
  ]);
  return [
    "#EXTM3U",
    "#EXT-X-VERSION:7",
    `#EXT-X-TARGETDURATION:${PART_SECONDS}`,
    "#EXT-X-PLAYLIST-TYPE:VOD",
    "#EXT-X-INDEPENDENT-SEGMENTS",
    `#EXT-X-MAP:URI="${folder}/header.mp4"`,
    ...parts.flat(),
    "#EXT-X-ENDLIST",
    "",
  ].join("\n");
}

export const headerOf = async (film: string): Promise<Buffer> => (await read(film)).header;

/** Returns one HLS segment of a video. The short sample film loops to fill the video's length. */
export async function partOf(film: string, length: number, index: number): Promise<Buffer> {
  const { seconds } = await read(film);
  const from = index * PART_SECONDS;
  const count = Math.max(0, Math.min(PART_SECONDS, length - from));
  return Buffer.concat(
    Array.from({ length: count }, (_, each) =>
      placeAt(seconds[(from + each) % seconds.length], from + each),
    ),
  );
}
