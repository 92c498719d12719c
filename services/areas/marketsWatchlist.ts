import type { FastifyInstance } from "fastify";
import type { ServiceContext } from "../context.ts";
import { HttpError } from "../input.ts";
import type { Reader } from "../readers.ts";
import { findIssue, issueOf, issueUrn, type ListedIssue } from "../samples/marketIssues.ts";

const MOST_SEARCHED = [102, 113, 106, 211, 238, 901];
const FIRST_FOLLOWED = [102, 106, 113, 203, 305];

interface Watchlist {
  ids: number[];
  /**
   * The watchlist as it was before the last change. To simulate a server that lags behind, the next
   * `times` requests still receive this outdated list.
   */
  old?: { ids: number[]; times: number };
}

/** The sample reader Noor starts with a few securities on her watchlist. Others start with none. */
const watchlistOf = (reader: Reader) =>
  reader.keep<Watchlist>("watchlist", () => ({ ids: reader.id === 1001 ? FIRST_FOLLOWED : [] }));

export const followedIssues = (reader: Reader): ListedIssue[] =>
  watchlistOf(reader).ids.flatMap((id) => issueOf(id) ?? []);

export function marketsWatchlist(app: FastifyInstance, { control, ...context }: ServiceContext) {
  app.get("/api/portfolio/watchlist", async (request) => {
    const reader = context.visitorOf(request);
    if (!reader) return { items: [] };
    const watchlist = watchlistOf(reader);
    if (!watchlist.old?.times) return answer(watchlist.ids);
    watchlist.old.times -= 1;
    return answer(watchlist.old.ids);
  });

  app.get("/api/portfolio/watchlist/urn:watchlist:1000001", async () => answer(MOST_SEARCHED));

  const change = (reader: Reader, ids: number[]) => {
    const watchlist = watchlistOf(reader);
    watchlist.old = { ids: watchlist.ids, times: control.option("watchlist.lag", 0) };
    watchlist.ids = ids;
  };

  app.post<{ Body?: { issueUrn?: string } }>(
    "/api/portfolio/watchlist/selection",
    async (request, reply) => {
      const reader = context.readerOf(request);
      const { id } = known(request.body?.issueUrn);
      const { ids } = watchlistOf(reader);
      change(reader, ids.includes(id) ? ids : [...ids, id]);
      return reply.code(201).send({ issueUrn: issueUrn(id) });
    },
  );

  app.delete<{ Querystring: { issueUrn?: string } }>(
    "/api/portfolio/watchlist/selection",
    async (request, reply) => {
      const reader = context.readerOf(request);
      const { id } = known(request.query.issueUrn);
      change(
        reader,
        watchlistOf(reader).ids.filter((each) => each !== id),
      );
      return reply.code(204).send();
    },
  );
}

function known(urn = "") {
  const issue = findIssue(urn);
  if (!issue) throw new HttpError(400, "No such issue");
  return issue;
}

const answer = (ids: number[]) => ({
  items: ids.map((id) => ({ urn: `urn:watchlistitem:${id}`, issue: { urn: issueUrn(id) } })),
});
