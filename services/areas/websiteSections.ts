import { brands } from "../brands.ts";
import type { Brand } from "../context.ts";
import { escapeHtml } from "../escapeHtml.ts";
import { homePages, magazinePages } from "../samples/pages.ts";
import { clips } from "../samples/podcasts.ts";
import { namedStory } from "../samples/stories.ts";
import type { Story } from "../samples/story.ts";
import { videoOf, videosOf } from "../samples/videos.ts";
import { pathOf, teaser } from "../samples/wire.ts";
import type { World } from "../samples/world.ts";

export interface Page {
  title: string;
  /** The HTML content of a page of the sample website. */
  body: string;
}

const heading = (title: string, intro = "") =>
  `<h1>${escapeHtml(title)}</h1><p class="intro">${escapeHtml(intro)}</p>`;

/** Returns the URL of an embedded image. */
export function addressOf(image?: Record<string, unknown>): string | undefined {
  const ratios = image?.aspectRatios as Record<string, { url: string }[]> | undefined;
  return ratios?.["0/0"]?.[0].url;
}

export function storyList(world: World, stories: Story[]): string {
  const items = stories.map((story) => {
    const url = addressOf(teaser(world, story).embedded.images?.[0]);
    const image = url ? `<img src="${url}&ratio=3/2&width=240" alt="">` : "";
    const address = `${world.origin}/website${pathOf(world, story)}`;
    return `<li><a href="${address}">${escapeHtml(story.title)}</a>${image}</li>`;
  });
  return `<ul class="list">${items.join("")}</ul>`;
}

/** Returns the website's page for a dossier, which is a collection of articles on one subject. */
export function dossierPage(world: World, path: string): Page | undefined {
  const blocks = [...homePages[world.brand], ...magazinePages[world.brand]];
  const group = blocks
    .flatMap((block) => ("group" in block ? block.group : []))
    .find(({ link }) => link === `/${path}`);
  if (!group) return undefined;
  const stories = group.pieces
    .filter((piece) => typeof piece === "number")
    .map((id) => namedStory(world.brand, id));
  return {
    title: group.title,
    body: heading(group.title, group.baseline) + storyList(world, stories),
  };
}

/** Returns the page of all videos, or the page of one shared video. */
export function videoPage(world: World, path: string): Page | undefined {
  const [, id] = /^video(?:\/(\d+))?$/.exec(path) ?? [];
  if (id === undefined && path !== "video") return undefined;
  const videos = id ? [videoOf(world, Number(id))] : videosOf(world);
  const shown = videos.flatMap((video) => video ?? []);
  if (!shown.length) return undefined;
  const body = shown.map(
    ({ title, description, playbackUrl, thumbnailUrl }) =>
      `${heading(title, description)}<video controls playsinline preload="none" width="100%" src="${playbackUrl}" poster="${escapeHtml(thumbnailUrl)}"></video>`,
  );
  return { title: shown[0].title, body: body.join("") };
}

/** Returns the page of a podcast with its episodes, or the page of one episode. */
export function podcastPage(world: World, path: string): Page | undefined {
  const [, programme, id] = /^podcast\/([\w-]+)(?:\/(\d+))?$/.exec(path) ?? [];
  const episodes = programme ? clips(world, programme) : [];
  const shown = id ? episodes.filter((each) => each.id === id) : episodes;
  if (!shown.length) return undefined;
  const body = shown.map(
    ({ title, description, audioUrl }) =>
      `${heading(title, description)}<audio controls preload="none" src="${audioUrl}"></audio>`,
  );
  return { title: shown[0].playlists[0].title, body: body.join("") };
}

const calculator: Record<Brand, { path: string; title: string; gross: string; net: string }> = {
  vanta: {
    path: "tools/netto",
    title: "Wat houdt u netto over?",
    gross: "Brutoloon per maand, in euro",
    net: "Netto ongeveer",
  },
  lumeo: {
    path: "outils/net",
    title: "Que vous restera-t-il en net?",
    gross: "Salaire brut par mois, en euros",
    net: "Net, environ",
  },
};

/** Returns the net salary calculator, which deducts social contributions and then income tax. */
export function calculatorPage({ brand }: World, path: string): Page | undefined {
  const { title, gross, net, path: own } = calculator[brand];
  if (path !== own) return undefined;
  const body = `<h1>${title}</h1>
<p><label>${gross}<br><input id="gross" style="font:inherit;padding:6px 10px" type="number" inputmode="decimal" min="0" step="50" value="3800"></label></p>
<p class="intro">${net}: <output id="net" for="gross"></output></p>
<script>
  const field = document.getElementById("gross");
  const brackets = [[0, 0], [910, 0.25], [1360, 0.4], [2350, 0.45], [4070, 0.5]];
  const show = () => {
    const taxed = Math.max(0, Number(field.value)) * (1 - 0.1307);
    const tax = brackets.reduce((sum, [from, rate], index) => {
      const to = index + 1 < brackets.length ? brackets[index + 1][0] : Infinity;
      return sum + Math.max(0, Math.min(taxed, to) - from) * rate;
    }, 0);
    document.getElementById("net").textContent = "€ " + Math.round(taxed - tax).toLocaleString("${brands[brand].language}");
  };
  field.addEventListener("input", show);
  show();
</script>`;
  return { title, body };
}
