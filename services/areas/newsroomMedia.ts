import { Readable } from "node:stream";
import type { FastifyInstance, FastifyReply, FastifyRequest } from "fastify";
import type { ServiceContext } from "../context.ts";
import { HttpError } from "../input.ts";
import { headerOf, partOf, playlist, readFilm } from "../samples/film.ts";
import { melody, melodyLength } from "../samples/melody.ts";
import { secondsOfEpisode } from "../samples/podcasts.ts";
import { advertFor, filmOf } from "../samples/videos.ts";

const EMBEDDED_FILM = "ship-wide";

type Video = { Params: { id: string } };
type ByVideo = { params: Video["Params"] };

/**
 * Serves the audio and video of podcasts and videos, in ranges or segments so that players can
 * seek.
 */
export function newsroomMedia(app: FastifyInstance, { brand, control, originOf }: ServiceContext) {
  app.get<{ Params: { id: string } }>("/media/audio/:id.wav", async (request, reply) => {
    const seconds = secondsOfEpisode(brand, Number(request.params.id));
    if (!seconds) throw new HttpError(404, `No episode ${request.params.id}`);
    const { from, to } = readRange(request, reply.type("audio/wav"), melodyLength(seconds));
    return reply.send(Readable.from(melody(seconds, from, to)));
  });

  const find = ({ params }: ByVideo) => {
    const film = filmOf(brand, Number(params.id));
    if (!film) throw new HttpError(404, `No video ${params.id}`);
    return film;
  };
  app.get<Video>("/media/video/:id.m3u8", async (request, reply) =>
    reply
      .type("application/vnd.apple.mpegurl")
      .send(playlist(request.params.id, find(request).seconds)),
  );
  app.get<Video>("/media/video/:id/header.mp4", async (request, reply) =>
    reply.type("video/mp4").send(await headerOf(find(request).film)),
  );
  app.get<{ Params: { id: string; part: string } }>(
    "/media/video/:id/:part.m4s",
    async (request, reply) => {
      const { film, seconds } = find(request);
      const part = await partOf(film, seconds, Number(request.params.part));
      if (!part.length) throw new HttpError(404, "The video is shorter than that");
      return reply.type("video/mp4").send(part);
    },
  );

  // Video players get a VAST response. It contains an ad only if a test sets the "videoAd" option.
  app.get<{ Querystring: { sz?: string } }>("/gampad/ads", async (request, reply) => {
    const origin = originOf(request);
    const film = `${origin}/media/video/${advertFor(request.query.sz === "480x640")}.m3u8`;
    const ad = `<Ad id="1"><InLine><AdSystem>Sample</AdSystem><AdTitle>Sample</AdTitle><Impression><![CDATA[${origin}/gampad/impression]]></Impression><Creatives><Creative><Linear><Duration>00:00:06</Duration><MediaFiles><MediaFile delivery="streaming" type="application/x-mpegURL"><![CDATA[${film}]]></MediaFile></MediaFiles></Linear></Creative></Creatives></InLine></Ad>`;
    return reply
      .type("application/xml")
      .send(`<VAST version="3.0">${control.option("videoAd", false) ? ad : ""}</VAST>`);
  });
  app.get("/gampad/impression", async (_request, reply) => reply.code(204).send());

  // Embedded player pages use a plain MP4 file instead of a stream.
  app.get("/media/video/embedded.mp4", async (request, reply) => {
    const film = await readFilm(EMBEDDED_FILM);
    const { from, to } = readRange(request, reply.type("video/mp4"), film.length);
    return reply.send(film.subarray(from, to + 1));
  });
}

/**
 * Returns the first and last byte of the Range header, and sets the matching status and headers.
 */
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
