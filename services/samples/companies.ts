/** The listed companies of our small world: the markets quote them, the articles write about them. */
export interface Company {
  /** Digits of "urn:issue:<id>". */
  id: number;
  /**
   * issueMark looks a ticker up by exact match in marketIssues.ts, so spelling and capitals have
   * to be the same in both lists.
   */
  ticker: string;
  name: string;
  /** What it does, in both languages. */
  sector: { nl: string; fr: string };
  /** Price around which its quotes move, in euro. */
  price: number;
}

/**
 * The price comes before the two sector names, and Dutch comes before French. The ticker, the name
 * and both sector names are plain strings, so the compiler does not notice when two of them are
 * swapped.
 */
const company = (
  id: number,
  ticker: string,
  name: string,
  price: number,
  nl: string,
  fr: string,
): Company => ({ id, ticker, name, price, sector: { nl, fr } });

/**
 * The first twenty shares in marketIssues.ts repeat these ids, tickers, names and prices by hand.
 * Make a change in both places, or the two lists will disagree about the same company.
 */
export const companies: Company[] = [
  company(101, "VELD", "Veldhaeve", 68.4, "bank", "banque"),
  company(102, "SILV", "Silvenne", 412.6, "chips", "puces"),
  company(103, "MERW", "Merwind", 21.85, "windenergie", "éolien"),
  company(104, "HALV", "Halvoren", 14.32, "rederij", "armateur"),
  company(105, "KEMV", "Kemavel", 96.1, "chemie", "chimie"),
  company(106, "OUDS", "Oudensteen", 53.75, "bier", "bière"),
  company(107, "LNDV", "Lindeval", 37.2, "supermarkten", "supermarchés"),
  company(108, "ORVA", "Orvalys", 18.94, "biotechnologie", "biotechnologie"),
  company(109, "CARM", "Caromonde", 45.6, "verzekeringen", "assurances"),
  company(110, "STAV", "Stavoort", 24.15, "logistiek vastgoed", "immobilier logistique"),
  company(111, "RIVO", "Rivotel", 9.48, "telecom", "télécoms"),
  company(112, "METL", "Metalune", 31.7, "metaalrecyclage", "recyclage de métaux"),
  company(113, "AERW", "Aerwick", 127.3, "luchtvaart", "aéronautique"),
  company(114, "ZENN", "Zennevelt", 203.5, "holding", "holding"),
  company(115, "VITR", "Vitrelle", 12.66, "glas", "verre"),
  company(116, "DUIN", "Duinhof", 7.82, "diepvriesgroenten", "légumes surgelés"),
  company(117, "NVRC", "Novarca", 88.9, "software", "logiciels"),
  company(118, "VLTS", "Voltessa", 16.4, "batterijen", "batteries"),
  company(119, "PLMV", "Palmeville", 61.25, "vrijetijd", "loisirs"),
  company(120, "TRMO", "Tramonto", 4.96, "treinbouw", "matériel ferroviaire"),
];
