/*
 * Maps a brand-independent section key to the names and URL parts that each brand uses, and to a
 * numeric id shared by both brands. The keys of one table drive everything: they form the
 * SectionKey type, select the entry in sectionOf and, by their position, determine the number from
 * nodeNumber. The order of the table is therefore part of the data.
 */
import type { Brand } from "../context.ts";

/**
 * A section with an optional subsection. In the table, node and nodeUrl are given together or both
 * left out.
 */
interface Section {
  /** The news section's name, as used in headers and analytics. */
  name: string;
  /**
   * The subsection's display name, such as "Tech" under "Innover".
   */
  node?: string;
  /** The news section's name in website URLs and feed requests. */
  sectionUrl: string;
  /**
   * The subsection's URL part. It does not include the parent's sectionUrl.
   */
  nodeUrl?: string;
}

/**
 * Add new keys at the end, because nodeNumber counts positions: markets is 3001, companies 3002
 * and finance 3008, and a key inserted earlier would shift the ids after it. A sectionUrl does not
 * identify a key, since enterprise and growth share one and differ only by node. The satisfies
 * check requires an entry for each brand but keeps the literal keys, which a plain Record<string,
 * ...> annotation would lose.
 */
const sections = {
  markets: {
    vanta: { name: "Markten", sectionUrl: "markten" },
    lumeo: { name: "Marchés", sectionUrl: "marches" },
  },
  companies: {
    vanta: { name: "Ondernemingen", sectionUrl: "ondernemingen" },
    lumeo: { name: "Entreprises", sectionUrl: "entreprises" },
  },
  politics: {
    vanta: { name: "Politiek & Economie", sectionUrl: "politiek-economie" },
    lumeo: { name: "Politique & Économie", sectionUrl: "politique-economie" },
  },
  opinion: {
    vanta: { name: "Opinie", sectionUrl: "opinie" },
    lumeo: { name: "Opinions", sectionUrl: "opinions" },
  },
  enterprise: {
    vanta: { name: "Ondernemen", sectionUrl: "ondernemen" },
    lumeo: { name: "Entreprendre", sectionUrl: "entreprendre" },
  },
  growth: {
    vanta: { name: "Ondernemen", sectionUrl: "ondernemen", node: "Kez", nodeUrl: "kez" },
    lumeo: { name: "Entreprendre", sectionUrl: "entreprendre", node: "Zunda", nodeUrl: "zunda" },
  },
  culture: {
    vanta: { name: "Cultuur", sectionUrl: "cultuur" },
    lumeo: { name: "Culture", sectionUrl: "culture" },
  },
  finance: {
    vanta: {
      name: "Solvo",
      sectionUrl: "solvo",
      node: "Sparen en beleggen",
      nodeUrl: "sparen-en-beleggen",
    },
    lumeo: {
      name: "Triveo",
      sectionUrl: "triveo",
      node: "Épargner et investir",
      nodeUrl: "epargner-et-investir",
    },
  },
  tech: {
    vanta: {
      name: "De Vanta Dorvel",
      sectionUrl: "de-vanta-dorvel",
      node: "Tech",
      nodeUrl: "tech",
    },
    lumeo: { name: "Innover", sectionUrl: "innover", node: "Tech", nodeUrl: "tech" },
  },
  innovation: {
    vanta: {
      name: "De Vanta Dorvel",
      sectionUrl: "de-vanta-dorvel",
      node: "Innovatie",
      nodeUrl: "innovatie",
    },
    lumeo: { name: "Innover", sectionUrl: "innover", node: "Recherche", nodeUrl: "recherche" },
  },
  hr: {
    vanta: { name: "De Vanta Dorvel", sectionUrl: "de-vanta-dorvel", node: "HR", nodeUrl: "hr" },
    lumeo: { name: "Entreprendre", sectionUrl: "entreprendre", node: "RH", nodeUrl: "rh" },
  },
  weekend: {
    vanta: { name: "Weekend", sectionUrl: "weekend" },
    lumeo: { name: "Week-end", sectionUrl: "week-end" },
  },
  magazine: {
    vanta: { name: "Mirelo", sectionUrl: "mirelo" },
    lumeo: { name: "Mirelo", sectionUrl: "mirelo" },
  },
} satisfies Record<string, Record<Brand, Section>>;

/**
 * A union of the literal keys above, so a misspelled section in the sample data fails type
 * checking.
 */
export type SectionKey = keyof typeof sections;

/**
 * The declared return type widens the entry to Section, so callers can read node and nodeUrl even
 * though many entries lack them.
 */
export const sectionOf = (brand: Brand, key: SectionKey): Section => sections[key][brand];

/** Returns the numeric id of a news section, which the API uses in "urn:node:<number>". */
export const nodeNumber = (key: SectionKey): number => 3001 + Object.keys(sections).indexOf(key);
