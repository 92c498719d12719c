import type { Block } from "../../story.ts";

export const homePage: Block[] = [
  { breaking: [20301, 20201] },
  { stories: [20101, 20302] },
  {
    group: {
      id: 1,
      title: "La bataille du port",
      baseline: "À qui appartiennent l'eau, les entrepôts et les navires?",
      label: "Voir le dossier",
      link: "/dossiers/port",
      display: "LIST",
      pieces: [20103, 20202, 20205, 20204],
    },
  },
  { stories: [20203, 20102] },
  { ad: "topbanner", slot: "homepage/top" },
  { recommended: true },
  { stories: [20303, 20104] },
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
  {
    html:
      '<div style="font-family:sans-serif;padding:16px;border-radius:8px;background:#f4efe6;color:#222">' +
      '<strong style="font-size:18px">Que fait votre argent?</strong>' +
      "<p style='margin:8px 0'>Chaque samedi, une question sur l'épargne, la Bourse ou le crédit, dans votre boîte.</p>" +
      "<a style='color:#8a3b12' href='/website/newsletters'>S'inscrire</a></div>",
  },
  { cartoon: "parliament" },
  { podcast: 571 },
  { ad: "connectbox", slot: "homepage/connect" },
  { stories: [20206, 20304, 20305] },
  { blog: 29002 },
  { group: { id: 2, title: "Investir", pieces: [20105, 20103, { blog: 29001 }, 20104] } },
  { ad: "midbanner", slot: "homepage/mid" },
];

export const magazinePage: Block[] = [];
export const guidePage: Block[] = [];
