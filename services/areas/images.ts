import type { FastifyInstance } from "fastify";
import { HttpError } from "../httpError.ts";
import { picture } from "../pictures/picture.ts";

const RATIO = /^(\d+)\/(\d+)$/;
const USUAL_WIDTH = 1280;
const LARGEST_WIDTH = 4000;

interface ImageRequest {
  Params: { theme: string; id: string };
  Querystring: { ratio?: string; width?: string };
}

/** The image service: any picture in the ratio and width asked for. */
export async function images(app: FastifyInstance) {
  app.get<ImageRequest>("/images/:theme/:id", async (request, reply) => {
    const { theme, id } = request.params;
    const { ratio = "0/0", width = USUAL_WIDTH } = request.query;
    const [, across, down] = (RATIO.exec(ratio) ?? []).map(Number);
    if (down === undefined || (across === 0) !== (down === 0))
      throw new HttpError(400, '"ratio" reads like "16/9"; "0/0" keeps the picture\'s own');
    if (!(Number(width) >= 1 && Number(width) <= LARGEST_WIDTH))
      throw new HttpError(400, `"width" lies between 1 and ${LARGEST_WIDTH}`);
    return reply
      .type("image/svg+xml")
      .header("cache-control", "public, max-age=604800")
      .send(picture(theme, id, { ratio: down ? across / down : undefined, width: Number(width) }));
  });
}
