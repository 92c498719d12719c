import type { FastifyInstance } from "fastify";
import type { ServiceContext } from "../context.ts";
import { HttpError, isRecord } from "../input.ts";
import { drawAdvert } from "../pictures/advert.ts";
import { render } from "../pictures/render.ts";
import { advertisers } from "../samples/adverts.ts";

/** The size of the image for a fluid ad slot, which accepts any size. */
const FLUID = "640x360";
const SIZE = /^([1-9]\d{1,2})x([1-9]\d{1,2})$/;

interface AdCall {
  /** The route's "*" parameter holds the path that identifies the ad slot. */
  Params: { "*": string };
  Body: unknown;
}

/**
 * Registers the local ad server. A test can make it return no ad, by setting the "ads" option to
 * false or by forcing the status 204. The app's ad targeting data appears in the request log.
 */
export async function ads(app: FastifyInstance, { brand, control, originOf }: ServiceContext) {
  app.post<AdCall>("/gampad/ads/*", async (request, reply) => {
    const { body } = request;
    if (!isRecord(body)) throw new HttpError(400, "Send what the slot takes as JSON");
    if (!control.option("ads", true)) return reply.code(204).send();
    const { id, name, theme, words } = advertiserOf(request.params["*"]);
    const { claim, story } = words[brand];
    const origin = originOf(request);
    const address = `${origin}/website/partner/${id}`;
    if (body.templateId) {
      const image = `${origin}/images/${theme}/7?v=1&ratio=1/1&width=160`;
      return {
        address,
        assets: {
          title_connectbox: story,
          title_partnerbox: story,
          title_article_app: story,
          title_sponsored_story: story,
          image_partnerbox: image,
          image_app: image,
        },
      };
    }
    const size = SIZE.test(String(body.size)) ? String(body.size) : FLUID;
    const [width, height] = size.split("x").map(Number);
    const image = `${origin}/gampad/pictures/${id}/${size}`;
    return { address, title: `${name}: ${claim.join(" ")}`, image, width, height };
  });

  app.get<{ Params: { id: string; size: string } }>(
    "/gampad/pictures/:id/:size",
    async ({ params }, reply) => {
      const advertiser = advertisers.find(({ id }) => id === params.id);
      const [, width, height] = (SIZE.exec(params.size) ?? []).map(Number);
      if (!advertiser || !height) throw new HttpError(404, "There is no such advertisement");
      return reply
        .type("image/png")
        .header("cache-control", "public, max-age=604800")
        .send(await render(drawAdvert(advertiser, brand, [width, height])));
    },
  );
}

/**
 * Picks a sample advertiser from an ad slot's name, so that consecutive slots show different ads.
 */
function advertiserOf(slot: string) {
  const sum = [...slot].reduce((total, letter) => total + letter.charCodeAt(0), 0);
  return advertisers[sum % advertisers.length];
}
