/*
 * Builds the catalogue of sample securities once, when the module loads, and offers lookups by id,
 * by URN and by search text. Small factories fill in what a kind of security has in common, and
 * the separate lists are joined into one array. The id index and the stock market groups are
 * derived from that array, so they have to come after it. The catalogue holds base prices or fixed
 * quotes; marketPrices.ts computes the moving prices from them.
 */
import type { Brand } from "../context.ts";

/**
 * Funds and the small fixed-price shares have only _default, so code that reads a language's name
 * must be ready for it to be missing.
 */
type Names = { _default?: string; "nl-BE"?: string; "fr-BE"?: string };

/**
 * The id also seeds the simulated price, so renumbering a security gives it a different price
 * history. A base price below 2 is quoted with four decimals instead of two.
 */
export interface ListedIssue {
  /** The number in the security's URN, "urn:issue:<id>". */
  id: number;
  ticker?: string;
  names: Names;
  /**
   * The Dutch name of the exchange. It is also the key for the French translation and for
   * collecting a group's members, so its spelling must match exactly.
   */
  exchange: string;
  currency: string;
  /**
   * Selects the daily volatility in marketPrices.ts, so a new kind needs an entry there too.
   */
  kind: "share" | "fund" | "option" | "index" | "other";
  /** The base price around which a sample security's simulated price moves. */
  price: number;
  /** How far, as a fraction, today's news in the sample paper moved the price at the opening. */
  openingJump?: number;
  /** A fixed quote that replaces a security's simulated price, to test how edge cases are shown. */
  pinned?: { last: number; dayChangePercentage?: number };
}

interface StockMarketGroup {
  urn: string;
  names: Names;
  /** The id of the stock index that covers this group of shares, if there is one. */
  indexId?: number;
  members: number[];
}

export const issueUrn = (id: number) => `urn:issue:${id}`;

/**
 * Lists only names that differ in French. Amsterdam and New York are absent, and exchangeName then
 * returns the name unchanged.
 */
const frenchExchanges: Record<string, string> = {
  Brussel: "Bruxelles",
  "Brussel Vrije Markt": "Marché libre de Bruxelles",
  Parijs: "Paris",
  Londen: "Londres",
  Fondsen: "Fonds",
  "Opties Brussel": "Options Bruxelles",
  Index: "Indice",
  Wereld: "Monde",
};

export const exchangeName = ({ exchange }: ListedIssue, brand: Brand): string =>
  (brand === "lumeo" && frenchExchanges[exchange]) || exchange;

/**
 * Takes the exchange and currency first and returns a factory for that market's shares. Without an
 * opening jump the field is undefined, which the price calculation treats as 0.
 */
const share =
  (exchange: string, currency: string) =>
  (id: number, ticker: string, name: string, price: number, openingJump?: number) =>
    ({
      id,
      ticker,
      names: { _default: name, "nl-BE": name, "fr-BE": name },
      exchange,
      currency,
      kind: "share",
      price,
      openingJump,
    }) satisfies ListedIssue;

const brussels = share("Brussel", "EUR");
const amsterdam = share("Amsterdam", "EUR");
const paris = share("Parijs", "EUR");
/**
 * GBX is pence, not pounds: a base price of 1284 means £12.84.
 */
const london = share("Londen", "GBX");
const newYork = share("New York", "USD");

/** The fictional listed companies, which the sample articles also mention. */
const shares: ListedIssue[] = [
  brussels(101, "VELD", "Veldhaeve", 68.4),
  brussels(102, "SILV", "Silvenne", 412.6, 0.06),
  brussels(103, "MERW", "Merwind", 21.85),
  brussels(104, "HALV", "Halvoren", 14.32, -0.06),
  brussels(105, "KEMV", "Kemavel", 96.1),
  brussels(106, "OUDS", "Oudensteen", 53.75),
  brussels(107, "LNDV", "Lindeval", 37.2),
  brussels(108, "ORVA", "Orvalys", 18.94),
  brussels(109, "CARM", "Caromonde", 45.6),
  brussels(110, "STAV", "Stavoort", 24.15),
  brussels(111, "RIVO", "Rivotel", 9.48, -0.035),
  brussels(112, "METL", "Metalune", 31.7),
  brussels(113, "AERW", "Aerwick", 127.3, 0.035),
  brussels(114, "ZENN", "Zennevelt", 203.5, 0.04),
  brussels(115, "VITR", "Vitrelle", 12.66),
  brussels(116, "DUIN", "Duinhof", 7.82),
  brussels(117, "NVRC", "Novarca", 88.9),
  brussels(118, "VLTS", "Voltessa", 16.4),
  brussels(119, "PLMV", "Palmeville", 61.25),
  brussels(120, "TRMO", "Tramonto", 4.96),
  amsterdam(201, "WAAL", "Waalkant", 44.85),
  amsterdam(202, "TULV", "Tulveen", 72.1),
  amsterdam(203, "GRAC", "Grachtmeer", 118.4),
  amsterdam(204, "LICH", "Lichtoord", 27.36),
  amsterdam(205, "POLD", "Polderma", 9.82),
  amsterdam(206, "SLUI", "Sluyswijk", 33.7),
  amsterdam(207, "MOLN", "Molenaer Groep", 61.95),
  amsterdam(208, "OOST", "Oosterdam", 15.48),
  paris(211, "ARDV", "Ardevanne", 302.2),
  paris(212, "BLCH", "Belchamont", 54.6),
  paris(213, "CRVX", "Corvalux", 83.15),
  paris(214, "GALM", "Galmiers", 19.74),
  paris(215, "LOIR", "Loiranne", 41.3),
  paris(216, "MARV", "Marvoisin", 126.8),
  paris(217, "PONT", "Pontarel", 11.92),
  paris(218, "SERV", "Servigny", 66.05),
  london(221, "ASHW", "Ashwold", 1284),
  london(222, "BRKM", "Brackmere", 432.5),
  london(223, "FENL", "Fenlow", 2310),
  london(224, "HOLT", "Holtwick", 187.2),
  london(225, "PENR", "Penrosse", 764),
  london(226, "THRN", "Thornavon", 96.4),
  newYork(231, "ALTQ", "Altaquon", 214.3),
  newYork(232, "BRZL", "Brezzel Motors", 38.9),
  newYork(233, "CLDR", "Cloudarrow", 156.75),
  newYork(234, "DRPW", "Drapewell", 62.4),
  newYork(235, "HRZN", "Harzenne Health", 488.1),
  newYork(236, "KNTO", "Kentoro", 97.25),
  newYork(237, "MSSV", "Missavale", 71.6),
  newYork(238, "ORCH", "Orchadyne", 329),
];

/**
 * The last price doubles as the base price, but the fixed quote wins in priceAt. A missing
 * percentage stays undefined in the quote, unlike 0, which means that the price did not change.
 */
const pinned = (
  id: number,
  ticker: string | undefined,
  name: string,
  last: number,
  dayChangePercentage?: number,
): ListedIssue => ({
  id,
  ticker,
  names: { _default: name },
  exchange: "Brussel Vrije Markt",
  currency: "EUR",
  kind: "share",
  price: last,
  pinned: { last, dayChangePercentage },
});

/**
 * These sample shares have fixed quotes that test edge cases of the price display: a very small
 * price change, no change, a price with four decimals, and a missing ticker.
 */
const smallShares = [
  pinned(301, "BOSK", "Boskant", 5.4, 0.1),
  pinned(302, "DREV", "Drevelle", 18.2, -0.1),
  pinned(303, "ERPE", "Erpeveld", 2.46, 0.05),
  pinned(304, "FLAN", "Flanoré", 25, 0),
  pinned(305, "GAVR", "Gaverlo", 8.35),
  pinned(306, "HEIV", "Heivonck", 12.3456, 1.25),
  pinned(307, undefined, "Ijzerbeke Participaties", 140, -2.4),
];

/**
 * Funds get no ticker, so a search finds them by name only, and they cannot be embedded in an
 * article by ticker.
 */
const fund = (id: number, name: string, price: number): ListedIssue => ({
  id,
  names: { _default: name },
  exchange: "Fondsen",
  currency: "EUR",
  kind: "fund",
  price,
});

/**
 * These ids and names also occur in marketFunds.ts, so keep the two in step.
 */
const funds = [
  fund(5001, "Torenwijk Rendement Plus", 214.36),
  fund(5002, "Belvoisin Dividend Europe", 88.12),
  fund(5003, "Halmara Climate Selection", 131.7),
  fund(5011, "Torenwijk World Tech", 402.95),
  fund(5012, "Kadoria Digital Economy", 57.48),
  fund(5021, "Halmara Wind & Solar", 73.05),
];

/**
 * Each of the first eight sample shares has a call option and a put option, with a strike price
 * near the share's base price.
 */
const options: ListedIssue[] = shares.slice(0, 8).flatMap(({ id, ticker, names, price }) =>
  ["call", "put"].map((right, side) => ({
    id: 6000 + 2 * id + side,
    ticker: `${ticker}${side ? "P" : "C"}`,
    names: { _default: `${names._default} ${right} ${Math.round(price)}` },
    exchange: "Opties Brussel",
    currency: "EUR",
    kind: "option",
    price: Number((price * 0.04).toFixed(2)),
  })),
);

const index = (id: number, ticker: string, nl: string, fr: string, price: number) =>
  ({
    id,
    ticker,
    names: { _default: nl, "nl-BE": nl, "fr-BE": fr },
    exchange: "Index",
    currency: "EUR",
    kind: "index",
    price,
  }) satisfies ListedIssue;

/**
 * The overrides must follow the spread, or the values from index would win. "as const" keeps the
 * kind as the literal "other", which ListedIssue requires, instead of a plain string.
 */
const other = (id: number, ticker: string, nl: string, fr: string, price: number) =>
  ({
    ...index(id, ticker, nl, fr, price),
    exchange: "Wereld",
    currency: "USD",
    kind: "other",
  }) as const;

const indices: ListedIssue[] = [
  index(901, "NZ20", "Noordzee 20", "Mer du Nord 20", 4218.6),
  index(902, "DLT", "Delta Amsterdam", "Delta Amsterdam", 884.3),
  index(903, "HEX", "Hexagoon Parijs", "Hexagone Paris", 7641.2),
  index(904, "THM", "Theemsindex", "Indice Tamise", 8120.5),
  index(905, "HDS", "Hudson Breed", "Hudson Large", 5430.9),
  index(906, "NWL", "Nieuwkomers", "Nouveaux venus", 1012.4),
  other(951, "EURUSD", "Euro/dollar", "Euro/dollar", 1.12),
  other(952, "NZO", "Noordzeeolie", "Pétrole de la mer du Nord", 58.9),
  other(953, "XAU", "Goud", "Or", 2640),
];

/**
 * Ids must be unique across these lists, because the index by id keeps the last of two equal ones.
 * Options take 6000 + 2 × the share's id, plus 1 for a put: share 101 has 6202 and 6203. Search
 * results keep this order.
 */
export const issues: ListedIssue[] = [...shares, ...smallShares, ...funds, ...options, ...indices];

const byId = new Map(issues.map((issue) => [issue.id, issue]));

export const issueOf = (id: number) => byId.get(id);

/**
 * A URN of another form gives no match, so Number(undefined) is NaN. No security has that id, and
 * the result is undefined, as for an unknown number.
 */
export const findIssue = (urn: string) => issueOf(Number(/^urn:issue:(\d+)$/.exec(urn)?.[1]));

/** Finds the securities in which every search term starts a word of the name or the ticker. */
export function searchIssues(text: string): ListedIssue[] {
  const terms = text
    .toLowerCase()
    .split(/[\s,]+/)
    .filter(Boolean);
  // A check with "every" succeeds on an empty list, so without this line a blank search would
  // return the whole catalogue.
  if (!terms.length) return [];
  return issues.filter(({ names, ticker = "" }) => {
    // Names in both languages count, so "mer nord" finds "Noordzee 20" through its French name.
    // Splitting at the slash lets "dollar" find "Euro/dollar".
    const words = [...Object.values(names), ticker]
      .join(" ")
      .toLowerCase()
      .split(/[\s/]+/);
    // Terms match only the start of a word: "wind" finds "Halmara Wind & Solar" but not "Merwind".
    return terms.every((term) => words.some((word) => word.startsWith(term)));
  });
}

/**
 * Compares the full exchange name, so "Brussel" leaves out "Opties Brussel" and "Brussel Vrije
 * Markt".
 */
const membersOf = (exchange: string) =>
  issues.filter((issue) => issue.exchange === exchange).map((issue) => issue.id);

const group = (id: number, nl: string, fr: string, members: number[], indexId?: number) =>
  ({
    urn: `urn:stockmarketgroup:${id}`,
    names: { _default: nl, "nl-BE": nl, "fr-BE": fr },
    indexId,
    members,
  }) satisfies StockMarketGroup;

/**
 * Groups by exchange pick up a newly added share by themselves. The last group is a list of ids
 * kept by hand, whose shares also belong to the group of their own exchange.
 */
export const groups: StockMarketGroup[] = [
  group(1, "Brussel", "Bruxelles", membersOf("Brussel"), 901),
  group(2, "Amsterdam", "Amsterdam", membersOf("Amsterdam"), 902),
  group(3, "Parijs", "Paris", membersOf("Parijs"), 903),
  group(4, "Londen", "Londres", membersOf("Londen"), 904),
  group(5, "New York", "New York", membersOf("New York"), 905),
  group(6, "Kleine waarden", "Petites valeurs", membersOf("Brussel Vrije Markt")),
  group(7, "Nieuwkomers", "Nouveaux venus", [204, 213, 224, 233, 238], 906),
];
