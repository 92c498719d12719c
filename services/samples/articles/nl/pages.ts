/*
 * Lays out three pages as ordered lists of blocks that mostly point at content by number instead
 * of holding it. The key present in a block, such as stories, group, ad or html, tells its kind,
 * so there is no separate type field. Numbers such as 10301 and 10401 are the ids of entries in
 * the article files, so a story's text can change without touching a page. Group ids and ad slots
 * differ across all three pages, although an ad name such as topbanner recurs.
 */
import type { Block } from "../../story.ts";

/**
 * Must stay above homePage, which reads this constant while the module loads; using a const before
 * its declaration throws. The styles are inline, so the fragment carries its own look wherever it
 * is placed.
 */
const newsletter = `<div style="font-family:sans-serif;padding:16px;border-radius:8px;background:#f4efe6;color:#222">
<strong style="font-size:18px">Wat doet uw geld?</strong>
<p style="margin:8px 0">Elke zaterdag één vraag over sparen, beleggen of lenen, in uw mailbox.</p>
<a style="color:#8a3b12" href="/newsletters">Schrijf u in</a></div>`;

/**
 * Array order is the order of the blocks, and group ids don't follow it: they run 1, 3, 4, 2, 5.
 * Code that reads pieces must accept more than numbers, since group 2 puts a blog object between
 * story ids. That same blog, 19001, also has a block of its own. Group 2 gives no display, and
 * groups 2 and 4 have no label or link, so these fields are optional.
 */
export const homePage: Block[] = [
  { breaking: [10301, 10201, 12002] },
  { stories: [10101, 10302] },
  {
    group: {
      id: 1,
      title: "Het gevecht om de haven",
      baseline: "Wie bezit het water, de loodsen en de schepen?",
      label: "Naar het dossier",
      link: "/dossiers/haven",
      display: "LIST",
      pieces: [10103, 12009, 12024, 12039],
    },
  },
  { stories: [10203, 10102] },
  { ad: "topbanner", slot: "homepage/top" },
  { recommended: true },
  { stories: [10501, 10906] },
  { opinions: "Opinie", stories: [10401, 10402, 10403, 10404, 10405] },
  { blog: 19001 },
  {
    videos: {
      title: "Vanta Shorts",
      baseline: "Mee in twee minuten",
      label: "Alle video's",
      link: "/video",
    },
  },
  { stories: [10801, 10303, 10701] },
  { html: newsletter },
  {
    group: {
      id: 3,
      title: "Weekend",
      label: "Meer lezen",
      link: "/weekend",
      display: "CAROUSEL_LARGE",
      pieces: [10901, 10903, 10603, 11001],
    },
  },
  { cartoon: "stage" },
  { podcast: 471 },
  { ad: "sponsoredstory", slot: "homepage/story" },
  { stories: [10805, 10905] },
  { ad: "connectbox", slot: "homepage/connect" },
  { blog: 19002 },
  {
    group: {
      id: 4,
      title: "Uw geld",
      display: "CAROUSEL_SMALL",
      pieces: [10702, 10104, 10704, 10703, 12010, 12021],
    },
  },
  { stories: [10602, 10502, 10204] },
  { ad: "midbanner", slot: "homepage/mid" },
  { group: { id: 2, title: "Beleggen", pieces: [10105, 12036, { blog: 19001 }, 12028] } },
  {
    group: {
      id: 5,
      title: "Mirelo",
      baseline: "Het magazine voor mooie dagen",
      label: "Naar Mirelo",
      link: "/mirelo",
      display: "CAROUSEL_MEDIUM",
      pieces: [11004, 11006, 11009, 11002],
    },
  },
  { stories: [10803, 10206, 10304, 10604] },
  { ad: "partnerbox", slot: "homepage/partner" },
];

/**
 * Stories may recur within a page: 11001 opens this one and returns under food, and 11004 appears
 * near the top and again under travel. A lookup keyed by story id therefore can't tell two places
 * on the page apart.
 */
export const magazinePage: Block[] = [
  { stories: [11001] },
  { ad: "topbanner", slot: "mirelo/homepage/top" },
  { stories: [11004, 11006] },
  { subject: "food", name: "Food", stories: [11002, 11003, 11001] },
  {
    group: {
      id: 11,
      title: "Kleine luxe",
      baseline: "Dingen die een leven meegaan",
      label: "Alles over design",
      link: "/mirelo/design",
      display: "CAROUSEL_MEDIUM",
      pieces: [11007, 11009, 11010],
    },
  },
  {
    html: '<p style="margin:0 16px;font-family:Georgia,serif;font-style:italic;font-size:24px;text-align:center">Trager is ook een snelheid.</p>',
  },
  { subject: "travel", name: "Reizen", stories: [11015, 11005, 11004] },
  { stories: [11008, 11011] },
  { ad: "midbanner", slot: "mirelo/homepage/mid" },
  { subject: "lifestyle", name: "Lifestyle", stories: [11013, 11014] },
  { stories: [11012] },
];

/**
 * The last block uses chapter with a number where the others use subject with a word, but both
 * carry a name and a list of stories. The ad slot has its own mirelo/guide prefix, which keeps it
 * apart from the topbanner slots of the other two pages.
 */
export const guidePage: Block[] = [
  {
    group: {
      id: 12,
      title: "Adressen van de maand",
      display: "CAROUSEL_LARGE",
      pieces: [11001, 11004, 11010],
    },
  },
  { subject: "food", name: "Food", stories: [11001, 11003] },
  { ad: "topbanner", slot: "mirelo/guide/top" },
  { subject: "travel", name: "Reizen", stories: [11004, 11005] },
  { chapter: 442, name: "Zoete tafels", stories: [74420, 74421, 74422] },
];
