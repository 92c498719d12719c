/*
 * Answers requests for quotes, security details, funds, search and the market configuration, and
 * registers the feed, watchlist and portfolio endpoints along with them. Securities come from the
 * sample data, and their prices are calculated from a security and a time instead of being stored.
 * Handlers that show prices therefore read marketTime once and pass that moment on, so that all
 * figures in one answer belong together. The helpers below the endpoints shape one security as a
 * quote, a search hit or a full detail page.
 */
import type { FastifyInstance, FastifyRequest } from "fastify";
import type { ServiceContext } from "../context.ts";
import { HttpError, readCount } from "../input.ts";
import { findFund, fundsOfIssue, fundsOfSector } from "../samples/marketFunds.ts";
import {
  exchangeName,
  findIssue,
  groups,
  issueUrn,
  type ListedIssue,
  searchIssues,
} from "../samples/marketIssues.ts";
import { priceAt, priceSeries, quoteOf, round, volumeOf } from "../samples/marketPrices.ts";
import { marketItems, marketsFeeds } from "./marketsFeeds.ts";
import { marketsPortfolios } from "./marketsPortfolios.ts";
import { storiesAbout } from "./marketsStories.ts";
import { marketTime } from "./marketsTime.ts";
import { marketsWatchlist } from "./marketsWatchlist.ts";
import { websiteLayout } from "./websiteLayout.ts";

/** Registers the endpoints for quotes, securities, funds, search and the market configuration. */
export async function markets(app: FastifyInstance, context: ServiceContext) {
  app.get<{ Params: { urn: string } }>("/api/issue/detail/:urn", async (request) => {
    const issue = findIssue(request.params.urn);
    if (!issue) throw new HttpError(404, "No such issue");
    return issueDetail(issue, context, request);
  });

  app.get<{ Querystring: { stockmarketgroup?: string; issues?: string } }>(
    "/api/issuevalue",
    async ({ query }) => {
      const { stockmarketgroup, issues } = query;
      if (!stockmarketgroup && !issues)
        throw new HttpError(400, '"stockmarketgroup" or "issues" is missing');
      const now = marketTime(context);
      // A group wins when the request names both a group and separate issues. An unknown group is
      // a 404, but unknown issues are left out of the results without an error, so the answer can
      // be shorter than the list that was asked for.
      const group = groups.find((each) => each.urn === stockmarketgroup);
      if (stockmarketgroup && !group) throw new HttpError(404, "No such group");
      const urns = group ? group.members.map(issueUrn) : (issues?.split(",") ?? []);
      const found = urns.flatMap((urn) => findIssue(urn) ?? []);
      return { results: found.map((issue) => liveQuote(issue, now)) };
    },
  );

  app.get<{ Params: { urn: string } }>(
    "/api/content/fundinformation/sector/:urn",
    async ({ params }) => {
      // Keeps just the digits of the urn, so "urn:sector:12" becomes 12. A urn without digits
      // becomes 0.
      const { names, funds } = fundsOfSector(Number(params.urn.replace(/\D/g, "")));
      return { sector: names, funds: { vanta: funds, lumeo: funds } };
    },
  );

  app.get("/website/fondsen/:name", async ({ params }, reply) => {
    // Funds are looked up by their path on the website, so the name from the URL gets its folder
    // back first.
    const fund = findFund(`/fondsen/${(params as { name: string }).name}`);
    if (!fund) throw new HttpError(404, "No such fund");
    const { brand } = context;
    const label = brand === "vanta" ? "Rendement over 1 jaar" : "Rendement sur 1 an";
    // Both languages write a decimal comma, so 7.5 becomes "7,50".
    const percent = fund.percent.toFixed(2).replace(".", ",");
    const body = `<h1>${fund.name}</h1><p class="intro">${label}: ${percent} %</p>`;
    return reply
      .type("text/html; charset=utf-8")
      .send(websiteLayout({ brand, title: fund.name, body }));
  });

  app.get<{ Querystring: { value?: string; issueSize?: string } }>(
    "/api/content/search/keyword",
    async ({ query }) => {
      const now = marketTime(context);
      // The limit is applied after funds and options are dropped, so these don't use up places in
      // the answer.
      const size = readCount(query.issueSize, "issueSize", 15);
      // This search for securities omits funds and options, which have their own search.
      const found = searchIssues(query.value ?? "")
        .filter(({ kind }) => kind !== "fund" && kind !== "option")
        .slice(0, size);
      return { issues: found.map((issue) => searchHit(issue, now)) };
    },
  );

  app.get("/static-config/:folder/:file", async (request) => {
    const { file } = request.params as { file: string };
    // The folder can be anything, and both file names give the same items. The brand in the name
    // is checked but makes no difference to the content.
    if (!/^marketConfig(Vanta|Lumeo)\.json$/.test(file)) throw new HttpError(404, "No such file");
    return marketItems();
  });

  marketsFeeds(app, context);
  marketsWatchlist(app, context);
  marketsPortfolios(app, context);
}

function liveQuote(issue: ListedIssue, now: number) {
  return {
    issueUrn: issueUrn(issue.id),
    ticker: issue.ticker,
    ...quoteOf(issue, now),
    currency: issue.currency,
    updatedOn: new Date(now).toISOString(),
    fullNames: issue.names,
  };
}

function searchHit(issue: ListedIssue, now: number) {
  const { lastPrice, dayChangePercentage } = quoteOf(issue, now);
  return {
    urn: issueUrn(issue.id),
    name: issue.names._default,
    currency: issue.currency,
    ticker: issue.ticker,
    percent: dayChangePercentage,
    price: lastPrice,
  };
}

/**
 * Has a code for each kind of security, because issueDetail looks the code up without a fallback.
 */
const INSTRUMENT = { share: "AAN", fund: "BEL", option: "OPT", index: "IND", other: "MUN" };

/**
 * Builds the detail page's data. Trading volume, bid and ask, company figures, funds and articles
 * are for shares; for other kinds the volume is 0, the article list is empty and the rest is left
 * out.
 */
function issueDetail(issue: ListedIssue, context: ServiceContext, request: FastifyRequest) {
  const now = marketTime(context);
  const on = new Date(now).toISOString();
  const isShare = issue.kind === "share";
  const quote = quoteOf(issue, now);
  const day = priceSeries(issue.id, "today", now);
  const dayPrices = day.map((point) => point.price);
  const year = priceSeries(issue.id, "1y", now);
  // Finds the highest or lowest price of the past year and when it occurred. Today's prices take
  // part too, because the year's series may miss a peak within the day. If the extreme is in the
  // year's series, its first occurrence gives the time; if it is found among today's prices alone,
  // the current market time is used.
  const extreme = (pick: typeof Math.max) => {
    const price = pick(...year.map((point) => point.price), ...dayPrices);
    const time = year.find((point) => point.price === price)?.time ?? now;
    return { price, on: new Date(time).toISOString() };
  };
  // The company figures are derived from the id, so a security shows the same ones in every
  // answer. For id 304 the remainder is 7, which gives 7 × 12,400,000 + 31,250,000 = 118,050,000
  // shares. Market capitalization is this number times the current price, so it does move.
  const numberOfShares = (issue.id % 9) * 12_400_000 + 31_250_000;
  return {
    urn: issueUrn(issue.id),
    exchangeCode: exchangeName(issue, context.brand),
    currency: issue.currency,
    instrumentType: INSTRUMENT[issue.kind],
    isinCode: `XX${String(issue.id * 7919).padStart(10, "0")}`,
    ticker: issue.ticker,
    fullName: issue.names,
    shortName: issue.names,
    paths: [{ agencyGroupUrn: context.agencyGroup, path: `/markten/${issue.id}` }],
    values: {
      type: "INTRADAY",
      ...quote,
      openPrice: dayPrices[0],
      lowPrice: Math.min(...dayPrices),
      highPrice: Math.max(...dayPrices),
      volume: isShare ? volumeOf(issue, now) : 0,
      updatedOn: on,
      last: { price: quote.lastPrice, on },
      ...(isShare && {
        bid: { price: round(quote.lastPrice * 0.9995), on },
        ask: { price: round(quote.lastPrice * 1.0005), on },
      }),
    },
    statistics: {
      high12Month: extreme(Math.max),
      low12Month: extreme(Math.min),
      differences: { "1Year": round((quote.lastPrice / year[0].price - 1) * 100) },
    },
    ...(isShare && {
      coreData: {
        urn: `urn:coredata:${issue.id}`,
        year: new Date(now).getUTCFullYear() - 1,
        numberOfShares,
        numberOfEmployees: 180 + issue.id * 31,
        peRatio: round(9 + (issue.id % 17) * 1.3),
        pbRatio: round(0.7 + (issue.id % 11) * 0.4),
        currentRatio: round(0.9 + (issue.id % 7) * 0.2),
        marginOfProfit: round(3 + (issue.id % 13) * 1.1),
        rev: round(((issue.id * 37) % 230) / 10 - 6),
        roa: round(((issue.id * 53) % 140) / 10 - 2),
      },
      consensus: { marketCap: Math.round(numberOfShares * priceAt(issue, now)) },
      funds: { vanta: fundsOfIssue(issue.id), lumeo: fundsOfIssue(issue.id) },
    }),
    embedded: {
      recentArticles: [
        {
          agencyGroup: { urn: context.agencyGroup },
          articles: isShare ? storiesAbout(issue, context, request) : [],
        },
      ],
    },
  };
}
