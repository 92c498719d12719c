import type { FastifyInstance } from "fastify";
import type { ServiceContext } from "../context.ts";
import { HttpError, isRecord } from "../input.ts";
import { preferenceCenters } from "../samples/pushTopics.ts";

interface Channel {
  subscriptionLists: Set<string>;
  contact?: string;
  /** The name of the app screen that the reader viewed last. */
  lastScreen?: string;
  notifications?: boolean;
}

const idOf = (event: unknown) => (isRecord(event) ? event.id : undefined);

type ByChannel = { Params: { id: string } };

/** Registers local versions of the vendors' services: analytics, push, consent and monitoring. */
export async function vendors(app: FastifyInstance, { brand, control }: ServiceContext) {
  app.post("/collector", async (request, reply) => {
    const { body } = request;
    if (!isRecord(body) && !Array.isArray(body)) throw new HttpError(400, "Send events as JSON");
    // The app resends unconfirmed analytics events, so this endpoint drops duplicates by their id.
    const known = new Set(control.events.map(idOf));
    const sent: unknown[] = Array.isArray(body) ? body : [body];
    control.events.push(...sent.filter((event) => !idOf(event) || !known.has(idOf(event))));
    return reply.code(204).send();
  });

  // These endpoints receive the app's reports to vendors and do nothing with them. Tests check the
  // reports in the request log.
  for (const path of [
    "/monitoring/events",
    "/monitoring/usage",
    "/monitoring/videos",
    "/consent/decisions",
  ])
    app.post(path, async (request, reply) => {
      if (!isRecord(request.body)) throw new HttpError(400, "Send a record as JSON");
      return reply.code(204).send();
    });

  app.get("/remote-config", async () => ({
    client_id_okta: "news-app",
    client_secret_okta: "local-only",
  }));

  app.get<{ Querystring: { request?: string } }>(
    "/contextual-ads/admantx/service",
    async (request) => ({ admants: categoriesOf(readPage(request.query.request)) }),
  );

  const channels = new Map<string, Channel>();
  control.onReset(() => channels.clear());
  const channelOf = (id: string): Channel => {
    const channel = channels.get(id) ?? { subscriptionLists: new Set() };
    channels.set(id, channel);
    return channel;
  };

  app.get<ByChannel>("/push/preference-centers/:id", async ({ params }) => {
    const center = preferenceCenters(brand)[params.id];
    if (!center) throw new HttpError(404, "No such preference center");
    return center;
  });
  app.put<ByChannel>("/push/channels/:id", async ({ params }, reply) => {
    channelOf(params.id);
    return reply.code(204).send();
  });
  app.get<ByChannel>("/push/channels/:id", async ({ params }) => {
    const { subscriptionLists, ...channel } = channelOf(params.id);
    return { ...channel, subscriptionLists: [...subscriptionLists] };
  });
  app.get<ByChannel>("/push/channels/:id/subscription-lists", async ({ params }) => [
    ...channelOf(params.id).subscriptionLists,
  ]);
  app.route<{ Params: { id: string; list: string } }>({
    method: ["PUT", "DELETE"],
    url: "/push/channels/:id/subscription-lists/:list",
    handler: async ({ method, params }, reply) => {
      const { subscriptionLists } = channelOf(params.id);
      if (method === "PUT") subscriptionLists.add(params.list);
      else subscriptionLists.delete(params.list);
      return reply.code(204).send();
    },
  });
  app.put<ByChannel>("/push/channels/:id/contact", async ({ body, params }, reply) => {
    if (!isRecord(body) || typeof body.urn !== "string")
      throw new HttpError(400, '"urn" is missing');
    channelOf(params.id).contact = body.urn;
    return reply.code(204).send();
  });
  app.delete<ByChannel>("/push/channels/:id/contact", async ({ params }, reply) => {
    channelOf(params.id).contact = undefined;
    return reply.code(204).send();
  });
  app.post<ByChannel>("/push/channels/:id/screens", async ({ body, params }, reply) => {
    if (!isRecord(body) || typeof body.screen !== "string")
      throw new HttpError(400, '"screen" is the name of a page');
    channelOf(params.id).lastScreen = body.screen;
    return reply.code(204).send();
  });
  app.put<ByChannel>("/push/channels/:id/notifications", async ({ body, params }, reply) => {
    if (!isRecord(body) || typeof body.enabled !== "boolean")
      throw new HttpError(400, '"enabled" is true or false');
    channelOf(params.id).notifications = body.enabled;
    return reply.code(204).send();
  });
}

/**
 * Returns the URL of the page for which the app requests ad targeting data. The URL arrives inside
 * a JSON query parameter.
 */
function readPage(text = ""): string {
  try {
    const { body }: { body?: unknown } = JSON.parse(text);
    if (typeof body === "string") return body;
  } catch {
    // A parameter that is not valid JSON is rejected with the status 400 below.
  }
  throw new HttpError(400, '"request" is a JSON text whose "body" is the address of a page');
}

const CATEGORIES = {
  "Business and Finance": /beurs|markt|bourse|march|bank|econom|onderneming|entrepr/i,
  "Food & Drink": /eten|resto|cuisine|food|table/i,
  Technology: /tech|chip|data/i,
  Politics: /politi|regering|gouvernement/i,
};

function categoriesOf(page: string) {
  const names = Object.entries(CATEGORIES).flatMap(([name, words]) =>
    words.test(page) ? name : [],
  );
  return ["News", ...names].map((name, index) => ({ name, score: 90 - index * 10, children: [] }));
}
