/**
 * Builds the sample videos from the local services' sample images. Each is a short loop that the
 * services repeat. Install ffmpeg and run `npx tsx scripts/resources/films.ts`.
 */
import { spawn } from "node:child_process";
import { once } from "node:events";
import { mkdirSync } from "node:fs";
import { join } from "node:path";
import { picture } from "../../services/pictures/picture.ts";
import { render } from "../../services/pictures/render.ts";
import { FILM_PICTURE, filmThemes } from "../../services/samples/videos.ts";

const FOLDER = join(__dirname, "../../services/samples/media");
const SECONDS = 8;
const FRAMES_PER_SECOND = 15;
const SHAPES = { upright: [360, 640], wide: [640, 360] } as const;
/**
 * A sample video is a slow zoom into a still picture. ZOOM sets how far the video zooms in, and
 * ASIDE sets how far it pans sideways.
 */
const ZOOM = 0.22;
const ASIDE = 0.5;

/**
 * Returns one frame of a looping sample video as SVG. `moment` runs from 0 at the start of the loop
 * to 1 at its end.
 */
function frame(theme: string, [width, height]: readonly [number, number], moment: number): string {
  const near = (ZOOM * (1 - Math.cos(2 * Math.PI * moment))) / 2;
  const aside = ASIDE * near * Math.sin(2 * Math.PI * moment);
  const shown = picture(theme, FILM_PICTURE, { ratio: width / height, width });
  return shown.replace(/viewBox="([^"]+)"/, (_whole, box: string) => {
    const [x, y, across, down] = box.split(" ").map(Number);
    const corner = [x + across * (near / 2 + aside), y + (down * near) / 2];
    return `viewBox="${[...corner, across * (1 - near), down * (1 - near)].join(" ")}"`;
  });
}

/** These ffmpeg arguments encode a video as one-second MP4 fragments that start with a keyframe. */
const encoding = (file: string) =>
  [
    `-y -f image2pipe -framerate ${FRAMES_PER_SECOND} -i - -an -c:v libx264 -profile:v main`,
    `-pix_fmt yuv420p -preset veryslow -tune animation -crf 33 -bf 0 -g ${FRAMES_PER_SECOND}`,
    `-keyint_min ${FRAMES_PER_SECOND} -sc_threshold 0 -video_track_timescale ${FRAMES_PER_SECOND}`,
    "-map_metadata -1 -fflags +bitexact -flags:v +bitexact",
    `-movflags empty_moov+default_base_moof+frag_keyframe ${file}`,
  ]
    .join(" ")
    .split(" ");

async function film(theme: string, shape: keyof typeof SHAPES): Promise<void> {
  const encoder = spawn("ffmpeg", encoding(join(FOLDER, `${theme}-${shape}.mp4`)), {
    stdio: ["pipe", "ignore", "ignore"],
  });
  const count = SECONDS * FRAMES_PER_SECOND;
  const frames = Array.from({ length: count }, (_, index) =>
    render(frame(theme, SHAPES[shape], index / count)),
  );
  for (const image of frames) encoder.stdin.write(await image);
  encoder.stdin.end();
  const [code] = await once(encoder, "exit");
  if (code) throw new Error(`The film of "${theme}" failed: ${code}`);
}

async function main() {
  mkdirSync(FOLDER, { recursive: true });
  for (const [shape, themes] of Object.entries(filmThemes))
    for (const theme of themes) await film(theme, shape as keyof typeof SHAPES);
}

main();
