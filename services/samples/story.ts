import type { SectionKey } from "./sections.ts";
import type { Topic } from "./topics.ts";

/** One article as the newsroom writes it. wire.ts turns it into what the content API answers. */
export interface Story {
  /** Digits of "urn:article:<id>". */
  id: number;
  section: SectionKey;
  /** Hours before now at which it was published; below 48 for what belongs to the running day. */
  hours: number;
  /** Hours before now of the last change, when there was one. */
  updated?: number;
  title: string;
  /** Shorter title and intro for the app. */
  mobile?: { title: string; intro: string };
  /** Line above the title. */
  over?: string;
  /** Line below the title. */
  under?: string;
  intro: string;
  /** Keys of authors.ts. */
  by?: string[];
  /** "theme | caption | credit", the theme being one that the image service draws. */
  picture?: string;
  /** The text in the marks of markup.ts. */
  text: string;
  /** Editorial type: "weekend", "podcast", "opinion", "interview", ... */
  type?: string;
  locked?: boolean;
  sources?: string[];
  badge?: Badge;
  /** "key: label" */
  tags?: string[];
  /** Category of the weekend magazine. */
  topic?: Topic;
  /** Topic number of the chapter, for the addresses in the magazine's guides. */
  chapter?: number;
  /** Page that opens instead of the article. */
  redirect?: string;
  /** Dateline and salutation of weekend articles and letters. */
  date?: string;
  salutation?: string;
  /** The main asset when it is no picture: the first embedded object of that kind in the text. */
  lead?: "video" | "audio" | "slider";
  readMore?: boolean;
  /** Held back until a test publishes that many more articles. */
  held?: number;
}

export interface Badge {
  label: string;
  color?: string;
  textColor?: string;
  icon?: "inspiration";
}

/** A live blog: a running list of posts, newest first. */
export interface LiveBlog {
  /** Digits of "urn:blog:<id>". */
  id: number;
  section: SectionKey;
  title: string;
  intro: string;
  by?: string[];
  picture: string;
  /** One that never ends: its posts are dealt out over the day, a new one every few minutes. */
  running?: boolean;
  /** Marks of the live blog: markets are drawn with their own header on the home page. */
  node?: 2969 | 2970;
  posts: LivePost[];
}

interface LivePost {
  /** Minutes before now; for a running blog the place in the list counts instead. */
  minutes?: number;
  title: string;
  text: string;
}

/** One block of a page as the editors lay it out; the numbers are those of stories and blogs. */
export type Block =
  | { breaking: number[] }
  | { stories: number[] }
  | { blog: number }
  | { ad: string; slot: string }
  | { group: GroupBlock }
  | { opinions: string; stories: number[] }
  | { subject: Topic; name: string; stories: number[] }
  | { chapter: number; name: string; stories: number[] }
  | { podcast: number }
  | { videos: { title: string; baseline: string; label: string; link: string } }
  | { html: string }
  | { cartoon: string }
  | { recommended: true };

export interface GroupBlock {
  id: number;
  title: string;
  baseline?: string;
  /** Text and address of the button. */
  label?: string;
  link?: string;
  display?: "LIST" | "CAROUSEL_SMALL" | "CAROUSEL_MEDIUM" | "CAROUSEL_LARGE";
  pieces: (number | { blog: number })[];
}
