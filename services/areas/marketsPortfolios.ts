/*
 * Keeps each reader's portfolios as lists of transactions, and calculates holdings, costs and
 * gains from these whenever they are asked for. Every endpoint that touches a portfolio starts
 * from the logged-in reader's own list. New and changed trades pass through readTrade, which
 * checks and normalizes the input, and then through covered, which replays them to see that no
 * sale exceeds the holding. For reading, positionsOf replays the same transactions in the same
 * order, and performanceOf and toWire turn the outcome into euros. Amounts stay in whole
 * millionths during the replay, so fractions add up exactly.
 */
import { isDeepStrictEqual } from "node:util";
import type { FastifyInstance, FastifyRequest } from "fastify";
import type { ServiceContext } from "../context.ts";
import { HttpError, isRecord, readCount } from "../input.ts";
import type { Reader } from "../readers.ts";
import {
  exchangeName,
  findIssue,
  issueOf,
  issueUrn,
  searchIssues,
} from "../samples/marketIssues.ts";
import { quoteOf, round } from "../samples/marketPrices.ts";
import {
  firstPortfolios,
  type SamplePortfolio,
  type SampleTransaction,
  TransactionKind,
} from "../samples/portfolios.ts";
import { millionths, shareOf, toCents, toNumber, worthOf } from "./exactAmounts.ts";
import { storiesAbout } from "./marketsStories.ts";
import { marketTime } from "./marketsTime.ts";

/** The value in euros of one unit of each currency. */
const EURO: Record<string, number> = { EUR: 1, USD: 0.89, GBX: 0.0116 };

const portfolioUrn = (id: number) => `urn:portfolio:${id}`;
const transactionUrn = (id: number) => `urn:transaction:${id}`;

/**
 * Reader 1001 starts with the sample portfolios and all others with none. The endpoints change
 * this list in place with push and splice, so it has to be the kept list itself and not a copy.
 */
const portfoliosOf = (reader: Reader) =>
  reader.keep<SamplePortfolio[]>("portfolios", () => (reader.id === 1001 ? firstPortfolios() : []));

/**
 * One counter serves the portfolios and transactions of all readers, so two new ones can't get the
 * same id. The first id handed out is 1001, and the count starts over when the process restarts.
 */
let lastId = 1000;
const nextId = () => {
  lastId += 1;
  return lastId;
};

/** Registers the portfolio and transaction endpoints. Amounts are calculated in whole cents. */
export function marketsPortfolios(app: FastifyInstance, context: ServiceContext) {
  const ownerOf = (request: FastifyRequest) => {
    const reader = context.visitorOf(request);
    if (!reader) throw new HttpError(403, "Portfolios belong to a logged-in reader");
    return reader;
  };
  // Searches the requesting reader's list alone, so the urn of someone else's portfolio gives the
  // same 404 as one that doesn't exist.
  const portfolioOf = (request: FastifyRequest, urn: string) => {
    const found = portfoliosOf(ownerOf(request)).find((each) => portfolioUrn(each.id) === urn);
    if (!found) throw new HttpError(404, "No such portfolio");
    return found;
  };

  app.get("/api/portfolio", async (request) => {
    const now = marketTime(context);
    return {
      portfolios: portfoliosOf(ownerOf(request)).map((portfolio) => {
        const items = positionsOf(portfolio, now);
        return {
          ...headOf(portfolio),
          performance: performanceOf(items),
          items: items.map(toWire),
        };
      }),
    };
  });

  app.get<{ Params: { urn: string }; Querystring: { size?: string; page?: string } }>(
    "/api/app/vanta-lumeo/portfolio/:urn",
    async (request) => {
      const portfolio = portfolioOf(request, request.params.urn);
      const size = readCount(request.query.size, "size", 20);
      // Pages count from 0, so page 2 with a size of 20 starts at position 40. The totals still
      // cover all positions, because performanceOf gets the list before it is cut.
      const start = readCount(request.query.page, "page", 0) * size;
      const positions = positionsOf(portfolio, marketTime(context));
      return {
        ...headOf(portfolio),
        ...performanceOf(positions),
        issues: positions.slice(start, start + size).map((position) => ({
          ...toWire(position),
          relatedArticles: storiesAbout(position.issue, context, request)
            .slice(0, 2)
            .map(({ urn, content, changeTracking, imageResolution }) => ({
              urn,
              title: content.main.title,
              updatedOn: changeTracking.updatedOn,
              imageUrl: imageResolution.url,
            })),
        })),
      };
    },
  );

  app.post("/api/portfolio", async (request, reply) => {
    const portfolios = portfoliosOf(ownerOf(request));
    const portfolio = { id: nextId(), name: "", note: "", isDefault: false, transactions: [] };
    // Has to come before the push: edit throws on a missing name, and the new portfolio then never
    // reaches the reader's list.
    edit(portfolio, request.body, portfolios);
    portfolios.push(portfolio);
    return reply.code(201).send({ urn: portfolioUrn(portfolio.id) });
  });

  app.patch<{ Params: { urn: string } }>("/api/portfolio/:urn", async (request) => {
    const portfolio = portfolioOf(request, request.params.urn);
    // Replaces all the editable fields, even though the method is PATCH. A body without a note
    // clears the note, and one without "default" makes the portfolio no longer the default.
    edit(portfolio, request.body, portfoliosOf(ownerOf(request)));
    return { urn: request.params.urn };
  });

  app.delete<{ Params: { urn: string } }>("/api/portfolio/:urn", async (request, reply) => {
    const portfolio = portfolioOf(request, request.params.urn);
    const portfolios = portfoliosOf(ownerOf(request));
    portfolios.splice(portfolios.indexOf(portfolio), 1);
    return reply.code(204).send();
  });

  app.get<{ Params: { urn: string }; Querystring: { issue?: string } }>(
    "/api/portfolio/:urn/transactionhistory",
    async (request) => {
      const now = marketTime(context);
      // The filter makes a new array, so sorting it leaves the stored order alone. The swapped
      // arguments of compareTime put the newest transaction first.
      return {
        transactions: portfolioOf(request, request.params.urn)
          .transactions.filter(({ issueId }) => issueUrn(issueId) === request.query.issue)
          .sort((first, second) => compareTime(second, first))
          .map((transaction) => historyLine(transaction, now)),
      };
    },
  );

  app.post<{ Params: { urn: string } }>(
    "/api/portfolio/:urn/transaction",
    async (request, reply) => {
      const portfolio = portfolioOf(request, request.params.urn);
      const { type } = isRecord(request.body) ? request.body : {};
      if (type !== 1 && type !== 2) throw new HttpError(400, '"type" is 1 (buy) or 2 (sell)');
      const kind = type === 1 ? TransactionKind.BUY : TransactionKind.SELL;
      // The comparison below runs on the normalized trade, so the same moment written with another
      // time zone still counts as equal. It covers all fields except the id, which is taken over
      // from the stored transaction.
      const trade = { kind, ...readTrade(request.body) };
      // Browsers and readers repeat a request that got no answer, so two equal trades are one.
      const booked = portfolio.transactions.find((each) =>
        isDeepStrictEqual(each, { ...trade, id: each.id }),
      );
      const transaction = booked ?? { ...trade, id: nextId() };
      // If covered throws, the assignment doesn't happen and the portfolio stays as it was. A
      // repeated trade skips this step, since adding a sale of the full holding a second time
      // would be refused.
      if (!booked) portfolio.transactions = covered([...portfolio.transactions, transaction]);
      return reply.code(201).send({ urn: transactionUrn(transaction.id) });
    },
  );

  app.patch<{ Params: { urn: string } }>("/api/portfolio/transaction/:urn", async (request) => {
    const { urn } = request.params;
    const isMeant = ({ id }: SampleTransaction) => transactionUrn(id) === urn;
    // The URL names just the transaction, so all the reader's portfolios are searched for the one
    // that contains it.
    const portfolio = portfoliosOf(ownerOf(request)).find((each) =>
      each.transactions.some(isMeant),
    );
    if (!portfolio) throw new HttpError(404, "No such transaction");
    const { kind } = portfolio.transactions.find(isMeant)!;
    if (kind !== TransactionKind.BUY && kind !== TransactionKind.SELL)
      throw new HttpError(400, "Only what was bought or sold can be changed");
    const trade = readTrade(request.body);
    // The kind and the id survive, because readTrade returns neither. The whole list is checked
    // again, since a smaller purchase, a later date or another security can leave an existing sale
    // without enough units.
    portfolio.transactions = covered(
      portfolio.transactions.map((each) => (isMeant(each) ? { ...each, ...trade } : each)),
    );
    return { urn };
  });

  app.get<{ Querystring: Record<"q" | "type" | "page" | "size", string | undefined> }>(
    "/api/portfolio/issue/search",
    async ({ query }) => {
      const size = readCount(query.size, "size", 20);
      const start = readCount(query.page, "page", 0) * size;
      const { type = "share" } = query;
      // Filters by kind before cutting out the page, so every page but the last is full. Without a
      // type, the search finds shares.
      return {
        results: searchIssues(query.q ?? "")
          .filter((issue) => issue.kind === type)
          .slice(start, start + size)
          .map((issue) => ({
            id: issue.id,
            exchangeName: exchangeName(issue, context.brand),
            issueUrn: issueUrn(issue.id),
            shortName: issue.names._default,
            ticker: issue.ticker,
            securityType: type,
          })),
      };
    },
  );
}

const headOf = ({ id, name, note, isDefault }: SamplePortfolio) => ({
  urn: portfolioUrn(id),
  name,
  note,
  default: isDefault,
});

/**
 * Returns the summary of the reader's default portfolio for the markets overview, if there is one.
 */
export function defaultPortfolio(reader: Reader, now: number) {
  // At most one portfolio should be the default, which edit maintains by clearing the others.
  const portfolio = portfoliosOf(reader).find((each) => each.isDefault);
  return portfolio && { ...headOf(portfolio), ...performanceOf(positionsOf(portfolio, now)) };
}

type Position = ReturnType<typeof positionsOf>[number];

/**
 * A base of 0 gives 0 percent, so an empty portfolio or a free purchase doesn't divide by zero.
 */
const percent = (gain: number, base: number) => (base ? round((gain / base) * 100) : 0);

/** Returns the portfolio's holding of each security, with its value and cost in euro cents. */
function positionsOf({ transactions }: SamplePortfolio, now: number) {
  // Securities appear in the order in which they first occur in the transactions, which keeps the
  // pages of a portfolio stable.
  const ids = [...new Set(transactions.map((transaction) => transaction.issueId))];
  return ids.flatMap((id) => {
    const issue = issueOf(id);
    if (!issue) return [];
    let amount = 0n;
    let cost = 0n;
    // The order matters, because a sale takes its share of the cost of what was held at that
    // moment. Transactions of other kinds change neither the amount nor the cost.
    for (const transaction of inOrder(transactions, id)) {
      const traded = millionths(transaction.amount);
      if (transaction.kind === TransactionKind.BUY) {
        amount += traded;
        cost += worthOf(traded, millionths(transaction.price));
      } else if (transaction.kind === TransactionKind.SELL) {
        // Takes off cost in proportion to the units sold, which keeps the average price of the
        // rest. The amount may be lowered only afterwards, because the share is measured against
        // the holding before the sale. With 6 units that cost 0.90, selling 2 removes 0.30 and
        // leaves 4 units for 0.60.
        cost -= shareOf(cost, traded, amount);
        amount -= traded;
      }
    }
    // A security that was sold completely is no position any more, so it disappears from the list
    // and from the totals.
    if (!amount) return [];
    const quote = quoteOf(issue, now);
    // The replay runs in the security's own currency, and the conversion to euros happens once, at
    // the end. A cost of 20.02 dollars becomes 17.8178 euros and is rounded to 1782 cents. Each
    // currency in the sample data needs an entry in EURO.
    const rate = millionths(EURO[issue.currency]);
    const euroCents = (price: number) => toCents(worthOf(amount, millionths(price)), rate);
    return {
      issue,
      quote,
      amount: toNumber(amount),
      value: euroCents(quote.lastPrice),
      valueBefore: euroCents(quote.previousPrice),
      cost: toCents(cost, rate),
    };
  });
}

/** Sorts transactions by time. Transactions with the same time keep the order of their ids. */
const compareTime = (first: SampleTransaction, second: SampleTransaction) =>
  first.createdOn.localeCompare(second.createdOn) || first.id - second.id;

/**
 * Filtering first gives a new array, so the sort can't reorder the portfolio's own transactions.
 */
const inOrder = (transactions: SampleTransaction[], issueId: number) =>
  transactions.filter((transaction) => transaction.issueId === issueId).sort(compareTime);

/**
 * Adds up cents that are already rounded per position and divides by 100 last, so the totals match
 * the sum of the rows. Costs of 1782 and 58122 cents make 599.04. Without positions, all figures
 * are 0.
 */
function performanceOf(positions: Position[]) {
  const sum = (field: "value" | "valueBefore" | "cost") =>
    positions.reduce((total, position) => total + position[field], 0);
  const [value, before, cost] = [sum("value"), sum("valueBefore"), sum("cost")];
  return {
    currentValue: value / 100,
    buyValue: cost / 100,
    yieldValue: (value - cost) / 100,
    yieldPercentage: percent(value - cost, cost),
    previousSlot: before / 100,
    previousSlotGain: (value - before) / 100,
    previousSlotPercentage: percent(value - before, before),
  };
}

/**
 * Value, day change and yield are in euros for the whole holding. The two prices, previousSlot and
 * currentExchangeRate, are per unit and in the security's own currency.
 */
const toWire = ({ issue, quote, amount, value, valueBefore, cost }: Position) => ({
  urn: issueUrn(issue.id),
  shortNames: issue.names,
  amount,
  currentValue: value / 100,
  dayChange: (value - valueBefore) / 100,
  previousSlot: quote.previousPrice,
  previousSlotPercentage: quote.dayChangePercentage,
  yield: (value - cost) / 100,
  currentExchangeRate: quote.lastPrice,
  currency: issue.currency,
});

function historyLine(
  { id, issueId, kind, amount, price, createdOn }: SampleTransaction,
  now: number,
) {
  const issue = issueOf(issueId)!;
  // No rate is passed here, so the amounts in the history stay in the security's currency, unlike
  // those of the positions. A purchase of 3 at 0.10 with a price of 25 today has a total of 0.30,
  // a value of 75 and a yield of 74.70. A sale has a yield of 0, because its value is its total.
  const totalAt = (each: number) => toCents(worthOf(millionths(amount), millionths(each)));
  const total = totalAt(price);
  // In a portfolio's transaction list, a purchase shows what its shares are worth at today's price.
  // Any other transaction shows its own amount.
  const value = kind === TransactionKind.BUY ? totalAt(quoteOf(issue, now).lastPrice) : total;
  return {
    urn: transactionUrn(id),
    createdOn,
    name: issue.names._default,
    type: kind,
    amount,
    commission: 0,
    currency: issue.currency,
    currentValue: value / 100,
    price,
    total: total / 100,
    status: 2,
    yield: (value - total) / 100,
    yieldPercentage: percent(value - total, total),
    issueUrn: issueUrn(issueId),
  };
}

function edit(portfolio: SamplePortfolio, body: unknown, portfolios: SamplePortfolio[]) {
  const { name, note, default: isDefault } = isRecord(body) ? body : {};
  // The check comes before the first change, so a refused request alters neither this portfolio
  // nor the default mark of the others.
  if (typeof name !== "string" || !name.trim()) throw new HttpError(400, "A portfolio has a name");
  portfolio.name = name;
  portfolio.note = typeof note === "string" ? note : "";
  // Clears the mark on all portfolios before setting this one, which leaves a single default.
  // Values other than true count as false.
  if (isDefault === true) for (const each of portfolios) each.isDefault = false;
  portfolio.isDefault = isDefault === true;
}

/**
 * Turns a request body into the fields of a transaction, or throws a 400 error for the first one
 * that is wrong. A body that isn't an object is treated as empty and fails on the missing issue.
 */
function readTrade(body: unknown): Omit<SampleTransaction, "id" | "kind"> {
  const { issueUrn: urn, amount, issueExchangeRate, createdOn } = isRecord(body) ? body : {};
  const issue = findIssue(String(urn));
  const date = new Date(String(createdOn));
  if (!issue) throw new HttpError(400, "No such issue");
  // Tests the amount in millionths, the unit of all later calculations, so an amount that comes to
  // zero there is refused as well. The price below may be 0.
  if (typeof amount !== "number" || !(millionths(amount) > 0n))
    throw new HttpError(400, "No amount above 0");
  if (typeof issueExchangeRate !== "number" || !(issueExchangeRate >= 0))
    throw new HttpError(400, "No price");
  if (Number.isNaN(date.getTime())) throw new HttpError(400, "No date");
  // Writing each date in the same ISO format in UTC is what lets compareTime sort by comparing
  // text.
  return { issueId: issue.id, amount, price: issueExchangeRate, createdOn: date.toISOString() };
}

/** Throws a 400 error when a transaction sells more units than were held at that time. */
function covered(transactions: SampleTransaction[]): SampleTransaction[] {
  // Each security is replayed on its own, because units of one can't cover the sale of another.
  for (const id of new Set(transactions.map((transaction) => transaction.issueId))) {
    let held = 0n;
    for (const { kind, amount } of inOrder(transactions, id)) {
      if (kind === TransactionKind.BUY) held += millionths(amount);
      if (kind === TransactionKind.SELL) held -= millionths(amount);
      // Checked after every transaction and not just at the end, so a later purchase can't make up
      // for an earlier sale. If a purchase of 3 is reduced to 0.5 and 1 was sold afterwards, held
      // goes from 500,000 to -500,000 millionths and the change is refused.
      if (held < 0n) throw new HttpError(400, "More is sold than was held");
    }
  }
  // Returns the same list, so that callers can check and assign in one statement.
  return transactions;
}
