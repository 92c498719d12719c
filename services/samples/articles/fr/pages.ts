/*
 * Describes three French pages as ordered lists of blocks, with array order giving the sequence of
 * the page. Blocks mostly hold no content of their own: they quote numeric ids of stories, blogs
 * or podcasts defined elsewhere, and add titles, links and display hints around them. The kind of
 * block follows from which keys are present, so a key such as stories can stand alone or accompany
 * opinions, subject or chapter. Since ids are bare numbers, the compiler cannot tell whether one
 * matches an existing story.
 */
import type { Block } from "../../story.ts";

/**
 * Must stay above homePage, whose array is built while the module loads; reading a const before
 * its declaration has run throws a ReferenceError. Styling is inline, and text and background
 * colours are set together so that the box stays readable whatever colours surround it. Backticks
 * let the markup hold double-quoted attributes and French apostrophes without escaping.
 */
const newsletter = `<div style="font-family:sans-serif;padding:16px;border-radius:8px;background:#f4efe6;color:#222">
<strong style="font-size:18px">Que fait votre argent?</strong>
<p style="margin:8px 0">Chaque samedi, une question sur l'épargne, la Bourse ou le crédit, dans votre boîte.</p>
<a style="color:#8a3b12" href="/newsletters">S'inscrire</a></div>`;

/**
 * No story id occurs twice on this page, so moving a story means deleting it from its old block as
 * well as adding it to the new one. Blog 29001 is the exception, standing both as its own block
 * and inside group 2, where pieces mixes plain story numbers with a { blog } object. Group ids do
 * not follow page order (1, 3, 4, 2, 5) and continue with 11 and 12 on the other pages, so a new
 * group needs an unused number. Group 2 leaves out display, which is therefore optional.
 */
export const homePage: Block[] = [
  { breaking: [20301, 20201, 22002] },
  { stories: [20101, 20302] },
  {
    group: {
      id: 1,
      title: "La bataille du port",
      baseline: "À qui appartiennent l'eau, les entrepôts et les navires?",
      label: "Voir le dossier",
      link: "/dossiers/port",
      display: "LIST",
      pieces: [20103, 22009, 22024, 22039],
    },
  },
  { stories: [20203, 20102] },
  { ad: "topbanner", slot: "homepage/top" },
  { recommended: true },
  { stories: [20501, 20906] },
  { opinions: "Opinions", stories: [20401, 20402, 20403, 20404, 20405] },
  { blog: 29001 },
  {
    videos: {
      title: "Lumeo Shorts",
      baseline: "L'essentiel en deux minutes",
      label: "Toutes les vidéos",
      link: "/video",
    },
  },
  { stories: [20801, 20303, 20701] },
  { html: newsletter },
  {
    group: {
      id: 3,
      title: "Week-end",
      label: "Lire plus",
      link: "/week-end",
      display: "CAROUSEL_LARGE",
      pieces: [20901, 20903, 20603, 21001],
    },
  },
  { cartoon: "stage" },
  { podcast: 571 },
  { ad: "sponsoredstory", slot: "homepage/story" },
  { stories: [20805, 20905] },
  { ad: "connectbox", slot: "homepage/connect" },
  { blog: 29002 },
  {
    group: {
      id: 4,
      title: "Votre argent",
      display: "CAROUSEL_SMALL",
      pieces: [20702, 20104, 20704, 20703, 22010, 22021],
    },
  },
  { stories: [20602, 20502, 20204] },
  { ad: "midbanner", slot: "homepage/mid" },
  { group: { id: 2, title: "Investir", pieces: [20105, 22036, { blog: 29001 }, 22028] } },
  {
    group: {
      id: 5,
      title: "Mirelo",
      baseline: "Le magazine des beaux jours",
      label: "Vers Mirelo",
      link: "/mirelo",
      display: "CAROUSEL_MEDIUM",
      pieces: [21004, 21006, 21009, 21002],
    },
  },
  { stories: [20803, 20206, 20304, 20604] },
  { ad: "partnerbox", slot: "homepage/partner" },
];

/**
 * Stories may repeat here, unlike on homePage: 21001 opens the page and returns under the food
 * subject, and 21004 appears in a plain row and again under travel. The ad kinds topbanner and
 * midbanner are shared with the home page, so the slot path is what keeps the placements apart; a
 * copied ad block needs its own slot.
 */
export const magazinePage: Block[] = [
  { stories: [21001] },
  { ad: "topbanner", slot: "mirelo/homepage/top" },
  { stories: [21004, 21006] },
  { subject: "food", name: "Saveurs", stories: [21002, 21003, 21001] },
  {
    group: {
      id: 11,
      title: "Petit luxe",
      baseline: "Des objets pour la vie",
      label: "Tout le design",
      link: "/mirelo/design",
      display: "CAROUSEL_MEDIUM",
      pieces: [21007, 21009, 21010],
    },
  },
  {
    html: `<p style="margin:0 16px;font-family:Georgia,serif;font-style:italic;font-size:24px;text-align:center">Lentement, c'est aussi une vitesse.</p>`,
  },
  { subject: "travel", name: "Évasion", stories: [21015, 21005, 21004] },
  { stories: [21008, 21011] },
  { ad: "midbanner", slot: "mirelo/homepage/mid" },
  { subject: "lifestyle", name: "Art de vivre", stories: [21013, 21014] },
  { stories: [21012] },
];

/**
 * The opening carousel overlaps the subject blocks below it: 21001 comes back under food and 21004
 * under travel, while 21010 appears in the carousel alone. The chapter block pairs a number with a
 * name and its own stories, whose ids lie in a separate 74470 range.
 */
export const guidePage: Block[] = [
  {
    group: {
      id: 12,
      title: "Les adresses du mois",
      display: "CAROUSEL_LARGE",
      pieces: [21001, 21004, 21010],
    },
  },
  { subject: "food", name: "Saveurs", stories: [21001, 21003] },
  { ad: "topbanner", slot: "mirelo/guide/top" },
  { subject: "travel", name: "Évasion", stories: [21004, 21005] },
  { chapter: 447, name: "Tables sucrées", stories: [74470, 74471, 74472] },
];
