import { readFile } from "node:fs/promises";
import { join } from "node:path";
import { Readable } from "node:stream";
import type { FastifyInstance, FastifyReply, FastifyRequest } from "fastify";
import type { ServiceContext } from "../context.ts";
import { HttpError } from "../httpError.ts";
import { melody, melodyLength } from "../samples/melody.ts";
import { secondsOfEpisode } from "../samples/podcasts.ts";

const FILM = join(__dirname, "../samples/media/harbour.mp4");

/** Sound and film behind the podcasts and videos. Players seek, so both answer in parts. */
export function newsroomMedia(app: FastifyInstance, { brand }: ServiceContext) {
  app.get<{ Params: { id: string } }>("/media/audio/:id.wav", async (request, reply) => {
    const seconds = secondsOfEpisode(brand, Number(request.params.id));
    if (!seconds) throw new HttpError(404, `No episode ${request.params.id}`);
    const { from, to } = readRange(request, reply.type("audio/wav"), melodyLength(seconds));
    return reply.send(Readable.from(melody(seconds, from, to)));
  });

  app.get("/media/video/:id.mp4", async (request, reply) => {
    const film = await readFile(FILM);
    const { from, to } = readRange(request, reply.type("video/mp4"), film.length);
    return reply.send(film.subarray(from, to + 1));
  });
}

/** The part asked for, first and last byte; sets the status and headers that go with it. */
function readRange(request: FastifyRequest, reply: FastifyReply, length: number) {
  const [asked, first, last] = /^bytes=(\d*)-(\d*)$/.exec(request.headers.range ?? "") ?? [];
  reply.header("accept-ranges", "bytes");
  const isPart = asked !== undefined && asked !== "bytes=-";
  const from = isPart ? (first ? Number(first) : Math.max(length - Number(last), 0)) : 0;
  const to = isPart && first && last ? Math.min(Number(last), length - 1) : length - 1;
  if (from > to) {
    reply.header("content-range", `bytes */${length}`);
    throw new HttpError(416, "The file is shorter than that");
  }
  if (isPart) reply.code(206).header("content-range", `bytes ${from}-${to}/${length}`);
  reply.header("content-length", to - from + 1);
  return { from, to };
}
