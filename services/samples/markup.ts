import { author } from "./authors.ts";
import { image } from "./images.ts";
import { embeddedIssue, issueMark } from "./issues.ts";
import { embeddedClip } from "./podcasts.ts";
import { namedStory } from "./stories.ts";
import { videoOf } from "./videos.ts";
import type { World } from "./world.ts";

/**
 * Parses a sample article. A blank line ends a block, and a block's prefix gives its kind:
 *
 *     ## A heading
 *     > A quote | who says it | what they do
 *     % 12,4% | title | explanation            a key figure
 *     @image theme | caption | credit | 16/9
 *     @slider title | theme | theme | theme
 *     @youtube caption        @video 815         @audio 471 | caption
 *     @tweet 1790             @location place | street | city | country | latitude | longitude
 *     @box 10101              @story 10101 | label | left  (inset box and inline story)
 *     @related 10101 10102    @editorial 10101 | title
 *     @links title = address | title = address
 *     @html label | subtype | template           the lines below are the markup
 *     @ad format
 *
 * Anything else is text, with **bold**, _italic_, [links](address), "- " lists and {TICK} for the
 * quote of a listed company. An address that begins with "/" points to the brand's website.
 */
export function readMarkup(world: World, owner: number, text: string) {
  const paragraphs: Paragraph[] = [];
  const embedded: Embedded = {};
  text
    .trim()
    .split(/\n\s*\n/)
    .forEach((block, index) => {
      const number = owner * 100 + index;
      const [, name, rest] = /^@(\w+) ?([\s\S]*)$/.exec(block.replace(/^([>%]) /, named)) ?? [];
      if (!name) {
        const [, heading] = /^## (.+)$/.exec(block) ?? [];
        paragraphs.push({
          urn: `urn:paragraph:${number}`,
          type: heading ? "heading" : "text",
          content: heading ?? toHtml(world, block),
        });
        return;
      }
      const maker = objects[name];
      if (!maker) throw new Error(`Article ${owner} has an unknown block "@${name}"`);
      const { list, object, ...paragraph } = maker(world, number, rest);
      paragraphs.push({ urn: object.urn, ...paragraph });
      embedded[list] = [...(embedded[list] ?? []), object];
    });
  const issues = tickersIn(text).flatMap((ticker) => embeddedIssue(world.now, ticker) ?? []);
  if (issues.length) embedded.issues = issues;
  return { paragraphs, embedded };
}

const named = (_mark: string, mark: string) => (mark === ">" ? "@quote " : "@figure ");

interface Paragraph {
  urn: string;
  type: string;
  content?: string;
  aspectRatio?: string;
  position?: string;
}
export type Embedded = Record<string, Record<string, unknown>[]>;

interface ObjectParagraph {
  type: string;
  /**
   * The name of the list, within an article's `embedded` field, in which the API delivers this kind
   * of embedded content, such as images or videos.
   */
  list: string;
  object: { urn: string } & Record<string, unknown>;
  aspectRatio?: string;
  position?: string;
}

const split = (text: string) => text.split("|").map((part) => part.trim());

const objects: Record<string, (world: World, number: number, rest: string) => ObjectParagraph> = {
  quote(_world, number, rest) {
    const [content, speaker, role] = split(rest);
    const object = {
      urn: `urn:citation:${number}`,
      content,
      ...(speaker && { author: speaker }),
      ...(role && { function: role }),
    };
    return { type: "citation", list: "citations", object };
  },
  figure(_world, number, rest) {
    const [figure, title, explanation] = split(rest);
    const object = {
      urn: `urn:numbercitation:${number}`,
      number: figure,
      ...(title && { title }),
      ...(explanation && { content: explanation }),
    };
    return { type: "numbercitation", list: "numberCitations", object };
  },
  image(world, number, rest) {
    const [theme, caption, credit, aspectRatio] = split(rest);
    const object = image(world, `urn:image:${number}`, [theme, caption, credit].join("|"));
    return { type: "image", list: "images", object, ...(aspectRatio && { aspectRatio }) };
  },
  slider(world, number, rest) {
    const [title, ...pictures] = split(rest);
    const images = pictures.map((theme, index) =>
      image(world, `urn:image:${number * 10 + index}`, `${theme}|${title} (${index + 1})`),
    );
    const object = {
      urn: `urn:slider:${number}`,
      title,
      description: "",
      interval: 5000,
      dynamic: false,
      autoStart: false,
      images,
    };
    return { type: "slider", list: "sliders", object };
  },
  youtube({ origin }, number, caption) {
    const still = `${origin}/images/office/${number}?v=1`;
    const object = {
      urn: `urn:youtube:${number}`,
      code: `sample${number}`,
      embedUrl: `${origin}/embeds/video/${number}`,
      caption,
      startingPoint: "0",
      thumbnails: { default: still, highQuality: still, maxRes: still },
    };
    return { type: "youtube", list: "youTubeVideos", object };
  },
  video: (world, _number, id) => ({
    type: "video",
    list: "videos",
    object: videoOf(world, Number(id))!,
  }),
  audio(world, number, rest) {
    const [id, caption] = split(rest);
    const clip = embeddedClip(world, Number(id));
    const object = { urn: `urn:audio:${number}`, sourceUrl: clip.audioUrl, caption, clip };
    return { type: "audio", list: "audio", object };
  },
  tweet: (_world, number, tweetId) => ({
    type: "tweet",
    list: "tweets",
    object: { urn: `urn:tweet:${number}`, tweetId },
  }),
  location(_world, number, rest) {
    const [title, street, city, country, latitude, longitude] = split(rest);
    const object = {
      urn: `urn:location:${number}`,
      title,
      street,
      streetId: `street-${number}`,
      city,
      country,
      formattedAddress: `${street}, ${city}`,
      latitude: Number(latitude),
      longitude: Number(longitude),
    };
    return { type: "location", list: "locations", object };
  },
  box: (_world, number, id) => ({
    type: "insetbox",
    list: "insetboxes",
    object: { urn: `urn:insetbox:${number}`, articleUrn: `urn:article:${id.trim()}` },
  }),
  story(_world, number, rest) {
    const [id, label, position] = split(rest);
    const urn = `urn:inlinestory:${number}`;
    const object = { urn, articleUrn: `urn:article:${id}`, callToAction: { label } };
    return { type: "inlineStory", list: "inlinestories", object, position };
  },
  related({ brand }, number, ids) {
    const articles = ids
      .trim()
      .split(/\s+/)
      .map((id) => ({
        urn: `urn:article:${id}`,
        content: { main: { title: namedStory(brand, Number(id)).title } },
      }));
    const object = { urn: `urn:relatedarticles:${number}`, articles };
    return { type: "relatedArticles", list: "relatedArticles", object };
  },
  editorial(world, number, rest) {
    const [id, title] = split(rest);
    const story = namedStory(world.brand, Number(id));
    const article = {
      urn: `urn:article:${id}`,
      content: { main: { title: story.title, intro: story.intro } },
      authors: (story.by ?? []).map((key) => author(world, key)),
    };
    const object = { urn: `urn:editorialarticle:${number}`, title, article };
    return { type: "editorialArticle", list: "editorialArticles", object };
  },
  links({ origin }, number, rest) {
    const urls = split(rest).map((link, index) => {
      const [title, url] = link.split("=").map((part) => part.trim());
      return {
        urn: `urn:url:${number * 10 + index}`,
        title,
        url: onWebsite(origin, url),
        opensInNewTab: !url.startsWith("/"),
      };
    });
    return { type: "urlblock", list: "urlblocks", object: { urn: `urn:urlblock:${number}`, urls } };
  },
  html(_world, number, rest) {
    const [head, ...lines] = rest.split("\n");
    const [label, subtype, template] = split(head);
    const object = {
      urn: `urn:html:${number}`,
      html: lines.join("\n"),
      ...(label && { label }),
      ...(subtype && { subtype }),
      ...(template && { template }),
    };
    return { type: "html", list: "html", object };
  },
  ad({ brand }, number, format) {
    const urn = `urn:advertisement:${number}`;
    const slot = `/21000000001/${brand}/article/static`;
    const object = { urn, slot, format, position: "1", type: "google" };
    return { type: "advertisement", list: "advertisement", object };
  },
};

function tickersIn(text: string): string[] {
  return [...new Set([...text.matchAll(/\{([A-Z\d]+)\}/g)].map(([, ticker]) => ticker))];
}

const onWebsite = (origin: string, address: string) => address.replace(/^\//, `${origin}/website/`);

function toHtml({ origin }: World, text: string): string {
  const inline = (line: string) =>
    line
      .replace(/&(?!\w+;)/g, "&amp;")
      .replace(/\*\*(.+?)\*\*/g, "<strong>$1</strong>")
      .replace(/\b_(.+?)_\b/g, "<em>$1</em>")
      .replace(
        /\[([^\]]+)\]\(([^)\s]+)\)/g,
        (_link, words: string, address: string) =>
          `<a href="${onWebsite(origin, address)}">${words}</a>`,
      )
      .replace(/ ?\{([A-Z\d]+)\}/g, (_mark, ticker: string) => issueMark(ticker));
  const lines = text.split("\n").map((line) => line.trim());
  if (lines.every((line) => line.startsWith("- ")))
    return `<ul>${lines.map((line) => `<li>${inline(line.slice(2))}</li>`).join("")}</ul>`;
  return `<p>${inline(lines.join(" "))}</p>`;
}
