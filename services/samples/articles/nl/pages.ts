import type { Block } from "../../story.ts";

export const homePage: Block[] = [
  { breaking: [10301, 10201] },
  { stories: [10101, 10302] },
  {
    group: {
      id: 1,
      title: "Het gevecht om de haven",
      baseline: "Wie bezit het water, de loodsen en de schepen?",
      label: "Naar het dossier",
      link: "/dossiers/haven",
      display: "LIST",
      pieces: [10103, 10202, 10205, 10204],
    },
  },
  { stories: [10203, 10102] },
  { ad: "topbanner", slot: "homepage/top" },
  { recommended: true },
  { stories: [10303, 10104] },
  { opinions: "Opinie", stories: [10401, 10402, 10403, 10404, 10405] },
  { blog: 19001 },
  {
    videos: {
      title: "Vanta Shorts",
      baseline: "Mee in 2 minuten",
      label: "Alle video's",
      link: "/video",
    },
  },
  {
    html:
      '<div style="font-family:sans-serif;padding:16px;border-radius:8px;background:#f4efe6;color:#222">' +
      '<strong style="font-size:18px">Wat doet uw geld?</strong>' +
      '<p style="margin:8px 0">Elke zaterdag één vraag over sparen, beleggen of lenen, in uw mailbox.</p>' +
      '<a style="color:#8a3b12" href="/website/newsletters">Schrijf u in</a></div>',
  },
  { cartoon: "parliament" },
  { podcast: 471 },
  { ad: "connectbox", slot: "homepage/connect" },
  { stories: [10206, 10304, 10305] },
  { blog: 19002 },
  { group: { id: 2, title: "Beleggen", pieces: [10105, 10103, { blog: 19001 }, 10104] } },
  { ad: "midbanner", slot: "homepage/mid" },
];

export const magazinePage: Block[] = [];
export const guidePage: Block[] = [];
