import type { FastifyInstance } from "fastify";
import { HttpError } from "../input.ts";
import { picture } from "../pictures/picture.ts";
import { render } from "../pictures/render.ts";

const RATIO = /^(\d+)\/(\d+)$/;
const USUAL_WIDTH = 1280;
const LARGEST_WIDTH = 4000;

interface ImageRequest {
  Params: { theme: string; id: string };
  Querystring: { ratio?: string; width?: string | string[] };
}

/** Registers the image service, which renders any image in the requested ratio and width. */
export async function images(app: FastifyInstance) {
  app.get<ImageRequest>("/images/:theme/:id", async (request, reply) => {
    const { theme, id } = request.params;
    const { ratio = "0/0" } = request.query;
    // When an image URL has several "width" parameters, the last one is used, because the app may
    // append a width to a URL that already has one.
    const width = [request.query.width ?? USUAL_WIDTH].flat().at(-1);
    const [, across, down] = (RATIO.exec(ratio) ?? []).map(Number);
    if (down === undefined || (across === 0) !== (down === 0))
      throw new HttpError(400, '"ratio" reads like "16/9"; "0/0" keeps the picture\'s own');
    if (!(Number(width) >= 1 && Number(width) <= LARGEST_WIDTH))
      throw new HttpError(400, `"width" lies between 1 and ${LARGEST_WIDTH}`);
    const shape = { ratio: down ? across / down : undefined, width: Number(width) };
    const key = [theme, id, shape.ratio, shape.width].join(" ");
    const rendered = pictures.get(key) ?? render(picture(theme, id, shape));
    keep(key, rendered);
    return reply
      .type("image/png")
      .header("cache-control", "public, max-age=604800")
      .send(await rendered);
  });
}

const KEPT_PICTURES = 500;
const pictures = new Map<string, Promise<Buffer>>();

/** Caches a rendered image, and evicts the least recently used one when the cache is full. */
function keep(key: string, rendered: Promise<Buffer>) {
  pictures.delete(key);
  pictures.set(key, rendered);
  if (pictures.size > KEPT_PICTURES) pictures.delete([...pictures.keys()][0]);
}
