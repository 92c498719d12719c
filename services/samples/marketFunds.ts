/**
 * Supplies sample investment funds for a security or a sector, and finds one by its page path. The
 * remainder of the id chooses one of the sectors, so an id leads to the same funds each time, and
 * the sponsored partner funds follow them.
 */
interface SampleFund {
  issueId: number;
  name: string;
  percent: number;
  sponsored: boolean;
  paths: { path: string }[];
  sector?: string;
}

/**
 * The path joins the simplified name and the id: "Belvoisin Chips & Robots" becomes
 * "/fondsen/belvoisin-chips-robots-5013". Renaming a fund therefore changes the path that findFund
 * matches.
 */
const fund = (issueId: number, name: string, percent: number, sponsored = false): SampleFund => ({
  issueId,
  name,
  percent,
  sponsored,
  paths: [{ path: `/fondsen/${name.toLowerCase().replace(/[^a-z]+/g, "-")}-${issueId}` }],
});

const partnerFunds = [
  fund(5001, "Torenwijk Rendement Plus", 6.4, true),
  fund(5002, "Belvoisin Dividend Europe", 8.15, true),
  fund(5003, "Halmara Climate Selection", -1.2, true),
];

const sectors = [
  {
    names: { "nl-BE": "technologie", "fr-BE": "technologie" },
    funds: [
      fund(5011, "Torenwijk World Tech", 14.32),
      fund(5012, "Kadoria Digital Economy", 11.07),
      fund(5013, "Belvoisin Chips & Robots", -3.85),
    ],
  },
  {
    names: { "nl-BE": "energie", "fr-BE": "énergie" },
    funds: [
      fund(5021, "Halmara Wind & Solar", 4.6),
      fund(5022, "Kadoria New Energy", 0.05),
      fund(5023, "Torenwijk Grids & Cables", -0.1),
    ],
  },
  {
    names: { "nl-BE": "financiële waarden", "fr-BE": "valeurs financières" },
    funds: [fund(5031, "Belvoisin Banks Europe", 18.9), fund(5032, "Halmara Insurance", 7.25)],
  },
];

const pick = (id: number) => sectors[id % sectors.length];

/** Returns the investment funds that hold a security, followed by advertising partners' funds. */
export const fundsOfIssue = (id: number) => [...pick(id).funds, ...partnerFunds];

export function fundsOfSector(id: number) {
  const { names, funds } = pick(id);
  const sector = names["nl-BE"];
  // Copies each fund before adding the sector, so that the shared objects, which fundsOfIssue also
  // returns, stay without one.
  return { names, funds: [...funds.map((each) => ({ ...each, sector })), ...partnerFunds] };
}

export const findFund = (path: string) =>
  [...partnerFunds, ...sectors.flatMap(({ funds }) => funds)].find(
    ({ paths }) => paths[0].path === path,
  );
