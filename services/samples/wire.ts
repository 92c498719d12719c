import { author } from "./authors.ts";
import { type LiveBlogInWorld, liveBlogs } from "./blogs.ts";
import { image } from "./images.ts";
import { type Embedded, readMarkup } from "./markup.ts";
import { guidePages, homePages, magazinePages } from "./pages.ts";
import { embeddedClip } from "./podcasts.ts";
import { nodeNumber, type SectionKey, sectionOf } from "./sections.ts";
import { namedStory, storiesOf, storyOf } from "./stories.ts";
import type { Badge, Block, GroupBlock, Story } from "./story.ts";
import { chapterUrn, topicUrn } from "./topics.ts";
import { videosOf } from "./videos.ts";
import { hoursAgo, inLanguage, type World } from "./world.ts";

/** Turns a title into a URL slug. */
const slug = (title: string) =>
  title
    .normalize("NFD")
    .replace(/\p{M}/gu, "")
    .toLowerCase()
    .replace(/[^a-z0-9]+/g, "-")
    .replace(/^-|-$/g, "");

/** Returns an article's path on the website. The last segment ends in the article's id. */
export const pathOf = (world: World, story: { id: number; section: SectionKey; title: string }) =>
  `/${sectionOf(world.brand, story.section).sectionUrl}/${slug(story.title)}-${story.id}.html`;

/** Returns the fields that articles, live blogs and their teasers have in common. */
function frame(world: World, piece: { id: number; section: SectionKey; title: string }) {
  const { brand, origin } = world;
  const { name, node, sectionUrl, nodeUrl } = sectionOf(brand, piece.section);
  return {
    agency: piece.section === "magazine" ? "mirelo" : brand,
    language: brand === "vanta" ? "nl" : "fr",
    publishStatus: "PUBLISHED",
    archived: false,
    commentEnabled: piece.section === "opinion",
    paths: [
      {
        agencyGroupUrn: `urn:agencygroup:${brand}`,
        fqdn: `${origin}/website`,
        path: pathOf(world, piece),
      },
    ],
    nodes: [
      {
        urn: `urn:node:${nodeNumber(piece.section)}`,
        section: name,
        agency: brand,
        ...(node && { node }),
        nodeUrlResource: { sectionUrl, ...(nodeUrl && { nodeUrl }) },
      },
    ],
  };
}

const badge = (world: World, { label, color, textColor, icon }: Badge) => ({
  label: {
    ...inLanguage(world.brand, label),
    ...(color && { badgeColor: color }),
    ...(textColor && { badgeTextColor: textColor }),
    ...(icon && { icon }),
  },
});

function content({ section, title, intro, mobile, over, under }: Story) {
  // If a sample magazine article has no mobile title and intro, its main ones are sent in their
  // place.
  const inApp = mobile ?? (section === "magazine" && { title, intro });
  return {
    main: { title, intro },
    ...(inApp && { mobile: inApp }),
    ...(over && { superTitle: over }),
    ...(under && { subTitle: under }),
  };
}

function changes(world: World, { hours, updated = hours }: Story) {
  const publishedOn = hoursAgo(world, hours);
  return { createdOn: publishedOn, publishedOn, updatedOn: hoursAgo(world, updated) };
}

/** Returns an article without its body, as feeds deliver it. */
export function teaser(world: World, story: Story) {
  const { brand, origin } = world;
  const { by = [], picture, badge: label, redirect, date, salutation, type, topic } = story;
  const cover = `urn:image:${story.id}`;
  const parts = readMarkup(world, story.id, story.text).embedded;
  const { issues, relatedArticles } = parts;
  const lead = leadOf(story, parts);
  const mainAsset = lead ? { urn: lead.urn, type: story.lead } : { urn: cover, type: "image" };
  return {
    urn: `urn:article:${story.id}`,
    ...frame(world, story),
    content: content(story),
    changeTracking: changes(world, story),
    ...(picture && { mainAsset: { ...mainAsset, coverUrn: cover } }),
    embedded: {
      ...(picture && { images: [image(world, cover, picture)] }),
      // Teasers include an article's stock quotes and related articles, because feed cells show
      // them.
      ...(issues && { issues }),
      ...(relatedArticles && { relatedArticles }),
    } as Embedded,
    ...(type && { articleType: type }),
    ...(by.length && { authors: by.map((key) => author(world, key)) }),
    ...(label && { badges: [badge(world, label)] }),
    ...(topic && { taxonomy: [{ urn: topicUrn(brand, topic) }] }),
    ...((redirect || date || salutation) && {
      extraParameters: {
        ...(redirect && { redirectUrl: redirect.replace(/^\//, `${origin}/website/`) }),
        ...(date && { dateString: date }),
        ...(salutation && { salutation }),
      },
    }),
    tags: (story.tags ?? []).map((tag) => {
      const [key, name = key] = tag.split(": ");
      return { key, label: name, teaser: name };
    }),
    linkedAssetTypes: story.lead ? [story.lead] : [],
    showReadMore: story.readMore ?? false,
    free: !story.locked,
  };
}

const LEADS = {
  video: ["videos", "youTubeVideos"],
  audio: ["audio"],
  slider: ["sliders"],
};

/** Returns the video, audio or slider that an article shows at the top instead of its image. */
const leadOf = ({ lead }: Story, embedded: Embedded) =>
  lead && LEADS[lead].flatMap((list) => embedded[list] ?? []).at(0);

/** Returns the full article, or undefined when no published article has that URN. */
export function article(world: World, urn: string) {
  const story = storyOf(world.brand, Number(/^urn:article:(\d+)$/.exec(urn)?.[1]));
  if (!story || (story.held ?? 0) > (world.published ?? 0)) return undefined;
  const { embedded: pictures, ...rest } = teaser(world, story);
  const { paragraphs, embedded } = readMarkup(world, story.id, story.text);
  const images = [...(pictures.images ?? []), ...(embedded.images ?? [])];
  const leadUrn = leadOf(story, embedded)?.urn;
  return {
    ...rest,
    content: {
      ...rest.content,
      paragraphs: paragraphs.filter((paragraph) => paragraph.urn !== leadUrn),
    },
    ...(story.sources && { sources: story.sources }),
    embedded: { ...embedded, ...(images.length && { images }) },
  };
}

/** Returns a live blog without its full list of posts, as feeds deliver it. */
export function blogTeaser(world: World, blog: LiveBlogInWorld) {
  const cover = `urn:image:${blog.id}`;
  const latest = blog.posts.slice(0, 3);
  return {
    urn: `urn:blog:${blog.id}`,
    ...frame(world, blog),
    articleType: "liveblog",
    free: true,
    commentEnabled: false,
    content: {
      main: { title: blog.title, intro: blog.intro },
      blogPosts: latest.map(({ urn, title, createdOn }) => ({
        urn,
        title,
        creationDate: createdOn,
      })),
    },
    changeTracking: {
      createdOn: blog.posts[blog.posts.length - 1].createdOn,
      publishedOn: blog.posts[blog.posts.length - 1].createdOn,
      updatedOn: blog.posts[0].createdOn,
    },
    mainAsset: { urn: cover, type: "image", coverUrn: cover },
    embedded: { images: [image(world, cover, blog.picture)] } as Embedded,
    headlines: latest.map(({ urn, title }) => ({ urn, title })),
    sources: [] as string[],
    badges: [],
    tags: [],
  };
}

/**
 * Returns a live blog with its posts. The URN can be the blog's own, that of one of its posts, or
 * the fixed alias of the markets live blog.
 */
export function blog(world: World, urn: string) {
  const blogs = liveBlogs(world);
  const found =
    urn === `urn:blog:marketslive${world.brand}`
      ? blogs.find((each) => each.running)
      : blogs.find(
          (each) =>
            urn === `urn:blog:${each.id}` || each.posts.some((livePost) => livePost.urn === urn),
        );
  if (!found) return undefined;
  const { embedded: pictures, ...rest } = blogTeaser(world, found);
  const embedded: Embedded = { ...pictures };
  const posts = found.posts.map(({ urn: postUrn, title, text, createdOn }) => {
    const read = readMarkup(world, Number(postUrn.replace(/\D+/g, "")), text);
    for (const [list, objects] of Object.entries(read.embedded))
      embedded[list] = [...(embedded[list] ?? []), ...objects];
    return {
      urn: postUrn,
      title,
      agency: world.brand,
      status: "PUBLISHED",
      paragraphs: read.paragraphs,
      changeTracking: { createdOn, updatedOn: createdOn, publishedOn: createdOn },
    };
  });
  return { ...rest, embedded, posts };
}

export interface FeedQuery {
  section?: string;
  /** The news section and subsection that a feed request filters by, combined in one string. */
  node?: string;
  taxonomyUrns?: string;
  updatedAfter?: string;
  size?: number;
}

/** Returns the stories that match a feed query, most recently changed first. */
export function selectStories(world: World, query: FeedQuery): Story[] {
  const { section, node, taxonomyUrns, updatedAfter, size = 20 } = query;
  const topics = taxonomyUrns?.split(",");
  const isAbout = ({ topic, chapter }: Story, urn: string) =>
    (topic && topicUrn(world.brand, topic) === urn) || (chapter && chapterUrn(chapter) === urn);
  return storiesOf(world.brand, world.published ?? 0)
    .filter((story) => {
      const { sectionUrl, nodeUrl } = sectionOf(world.brand, story.section);
      if (topics) return topics.some((urn) => isAbout(story, urn));
      if (section) return sectionUrl === section && (!node || nodeUrl === node);
      return story.section !== "magazine";
    })
    .filter((story) => !updatedAfter || changes(world, story).updatedOn >= updatedAfter)
    .slice(0, size);
}

/** Returns a flat feed of teasers, each with its position number in the feed. */
export const articleFeed = (world: World, stories: Story[]) => ({
  feed: stories.map((story, position) => ({ ...teaser(world, story), position })),
});

/** Returns the feed of the most recent articles. */
export const timeline = (world: World, query: FeedQuery = { size: 150 }) =>
  articleFeed(world, selectStories(world, query));

/** Returns the home feed. Stories that a test has published appear right below the top story. */
export function homeFeed(world: World) {
  const fresh = storiesOf(world.brand, world.published ?? 0).filter(({ held }) => held);
  const [breaking, top, ...rest] = homePages[world.brand];
  const news: Block = { stories: fresh.map(({ id }) => id) };
  return pageFeed(world, [breaking, top, news, ...rest]);
}

export const magazineFeed = (world: World) => pageFeed(world, magazinePages[world.brand]);
export const guideFeed = (world: World) => pageFeed(world, guidePages[world.brand]);

/**
 * Turns the layout blocks of a front page into feed entries, whose `position` counts from 1.
 * Breaking news entries get a negative `position` instead.
 */
function pageFeed(world: World, blocks: Block[]) {
  const feed: Record<string, unknown>[] = [];
  let position = 1;
  const add = (entry: Record<string, unknown>) => feed.push({ position: position++, ...entry });
  for (const block of blocks) {
    if ("breaking" in block)
      block.breaking.forEach((id, index) => {
        feed.push({ ...storyEntry(world, id), position: -1 - index, breaking: true });
      });
    else if ("opinions" in block)
      add({
        urn: `urn:feed:opinion:${world.brand}`,
        feed: { name: block.opinions, items: items(world, block.stories) },
      });
    else if ("subject" in block)
      add({
        urn: `urn:feed:${block.subject}`,
        feed: {
          name: block.name,
          taxonomy: { urn: topicUrn(world.brand, block.subject) },
          items: items(world, block.stories),
        },
      });
    else if ("chapter" in block)
      add({
        urn: `urn:feed:chapter-${block.chapter}`,
        feed: {
          name: block.name,
          taxonomy: { urn: chapterUrn(block.chapter) },
          items: items(world, block.stories),
        },
      });
    else if ("stories" in block) for (const id of block.stories) add(storyEntry(world, id));
    else if ("blog" in block) add(blogEntry(world, block.blog));
    else if ("ad" in block) add({ advertisement: adSlot(world, block, position) });
    else if ("group" in block) add(groupEntry(world, block.group));
    else if ("podcast" in block) {
      const { audioUrl, title, playlists } = embeddedClip(world, block.podcast);
      add({ podcast: { url: audioUrl, title, name: playlists[0].title } });
    } else if ("videos" in block) {
      const { title, baseline, label, link } = block.videos;
      const urn = `urn:videoplaylist:${world.brand}`;
      const playlist = {
        urn,
        title,
        baseline,
        ctaIsActive: true,
        ctaLabel: label,
        ctaLink: `${world.origin}/website${link}`,
        videos: videosOf(world),
      };
      add({ urn, videoPlaylist: playlist });
    } else if ("html" in block)
      // The sample HTML uses relative links, which are expanded to the local website's URL here.
      add({ html: block.html.replaceAll('href="/', `href="${world.origin}/website/`) });
    else if ("cartoon" in block) {
      const url = `${world.origin}/images/${block.cartoon}/77?v=1`;
      add({ cartoons: { cartoons: [{ url }] } });
    } else add({ urn: "urn:feed:recommendations" });
  }
  return { feed };
}

function storyEntry(world: World, id: number) {
  const article = teaser(world, namedStory(world.brand, id));
  const { redirectUrl } = article.extraParameters ?? {};
  return {
    urn: article.urn,
    // The app needs an article's redirect URL in two places: `extraParameters` marks the feed
    // entry as a multimedia item, and `article` gives the page to open.
    ...(redirectUrl && { extraParameters: { redirectUrl } }),
    article,
  };
}

function blogEntry(world: World, id: number) {
  const found = liveBlogs(world).find((each) => each.id === id)!;
  return {
    urn: `urn:blog:${id}`,
    ...(found.node && { nodes: [{ urn: `urn:node:${found.node}` }] }),
    article: blogTeaser(world, found),
  };
}

const items = (world: World, ids: number[]) =>
  ids.map((id, index) => ({ ...teaser(world, namedStory(world.brand, id)), position: index + 1 }));

export const adSlot = (
  { brand }: World,
  { ad, slot }: { ad: string; slot: string },
  position: number,
) => ({
  slot: `/21000000001/${slot.startsWith("mirelo") ? slot : `${brand}/${slot}`}`,
  format: ad,
  type: "google",
  position: String(position),
});

function groupEntry(world: World, group: GroupBlock) {
  const { id, title, baseline, label, link, display, pieces } = group;
  const urn = `urn:articleblock:${id}`;
  const activeList = pieces.map((piece, index) => ({
    position: index + 1,
    ...(typeof piece === "number" ? storyEntry(world, piece) : blogEntry(world, piece.blog)),
  }));
  const articleBlock = {
    urn,
    title,
    ...(baseline && { baseline }),
    ...(label && { label }),
    ...(link && { url: `${world.origin}/website${link}` }),
    ...(display && { displayType: display }),
    callToActionActive: Boolean(label),
    activeList,
  };
  return { urn, articleBlock };
}
