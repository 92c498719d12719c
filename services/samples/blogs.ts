import type { Brand } from "../context.ts";
import { blogs as french } from "./articles/fr/blogs.ts";
import { blogs as dutch } from "./articles/nl/blogs.ts";
import type { LiveBlog } from "./story.ts";
import type { World } from "./world.ts";

const blogs: Record<Brand, LiveBlog[]> = { vanta: dutch, lumeo: french };

/**
 * A running sample live blog gets a new post every PACE milliseconds, and shows only its newest
 * SHOWN posts.
 */
const PACE = 12 * 60_000;
const SHOWN = 12;
const HOUR = 3_600_000;

export interface LiveBlogInWorld extends Omit<LiveBlog, "posts"> {
  posts: { urn: string; title: string; text: string; createdOn: string }[];
}

/** Returns the live blogs with their current posts, newest post first. */
export const liveBlogs = (world: World): LiveBlogInWorld[] =>
  blogs[world.brand].map((blog) => ({
    ...blog,
    posts: blog.running ? runningPosts(blog, world) : writtenPosts(blog, world),
  }));

function writtenPosts({ id, posts }: LiveBlog, { now }: World) {
  const clock = Math.floor(now / HOUR) * HOUR;
  return posts.map(({ title, text, minutes = 0 }, index) => ({
    urn: `urn:blogpost:${id * 1000 + posts.length - index}`,
    title,
    text,
    createdOn: new Date(clock - minutes * 60_000).toISOString(),
  }));
}

/** Keeps a sample live blog running forever by repeating its posts, each time with a new id. */
function runningPosts({ posts }: LiveBlog, { now, published = 0 }: World) {
  const latest = Math.floor(now / PACE) + published;
  return Array.from({ length: SHOWN }, (_, age) => {
    const number = latest - age;
    const { title, text } = posts[number % posts.length];
    const createdOn = new Date(Math.min(number * PACE, now - age)).toISOString();
    return { urn: `urn:blogpost:${number}`, title, text, createdOn };
  });
}
