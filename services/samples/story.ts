import type { SectionKey } from "./sections.ts";
import type { Topic } from "./topics.ts";

/** The source of one sample article. wire.ts converts it to the content API's format. */
export interface Story {
  /** The number in the article's URN, "urn:article:<id>". */
  id: number;
  section: SectionKey;
  /** The number of hours since the article was published. Current news is under 48 hours old. */
  hours: number;
  /** The number of hours since the article was last updated, if it ever was. */
  updated?: number;
  title: string;
  /** A shorter article title and intro, which the app shows instead of the website's. */
  mobile?: { title: string; intro: string };
  /** The line of text above an article's title. */
  over?: string;
  /** The line of text below an article's title. */
  under?: string;
  intro: string;
  /** The article's authors, as keys of the tables in authors.ts. */
  by?: string[];
  /**
   * The article's image as "theme | caption | credit". The theme is the subject of the generated
   * picture, such as "office".
   */
  picture?: string;
  /** The article's body, in the markup that markup.ts describes. */
  text: string;
  /** The article's editorial type, such as "weekend", "podcast", "opinion" or "interview". */
  type?: string;
  locked?: boolean;
  sources?: string[];
  badge?: Badge;
  /** The article's tags, each in the form "key: label". */
  tags?: string[];
  /** The article's category in the weekend magazine. */
  topic?: Topic;
  /**
   * For a restaurant or hotel review, the topic id of its chapter in the magazine's yearly guide.
   */
  chapter?: number;
  /** The URL of a page that opens instead of the article. */
  redirect?: string;
  /** Weekend articles and letters can have a dateline and a salutation. */
  date?: string;
  salutation?: string;
  /** Shows the article's first video, audio clip or slideshow at the top, instead of its image. */
  lead?: "video" | "audio" | "slider";
  readMore?: boolean;
  /**
   * The story is absent from the feeds until a test sets the services' "published" option to at
   * least this number, which simulates the publication of a new article.
   */
  held?: number;
}

export interface Badge {
  label: string;
  color?: string;
  textColor?: string;
  icon?: "inspiration";
}

/** The source of one sample live blog, with its newest post first. */
export interface LiveBlog {
  /** The number in the live blog's URN, "urn:blog:<id>". */
  id: number;
  section: SectionKey;
  title: string;
  intro: string;
  by?: string[];
  picture: string;
  /**
   * Whether the sample live blog never ends. Such a blog cycles through its posts and publishes one
   * every few minutes.
   */
  running?: boolean;
  /**
   * The id of the live blog's news section. The sections 2969 and 2970 both mark a live blog about
   * the markets, which gets its own header on the home page.
   */
  node?: 2969 | 2970;
  posts: LivePost[];
}

interface LivePost {
  /**
   * The age in minutes of a post in a finished live blog. A running blog computes its own times.
   */
  minutes?: number;
  title: string;
  text: string;
}

/** One block in the layout of a front page. The numbers are ids of stories and live blogs. */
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
  /** `label` and `link` are the text and URL of the button in a front page block. */
  label?: string;
  link?: string;
  display?: "LIST" | "CAROUSEL_SMALL" | "CAROUSEL_MEDIUM" | "CAROUSEL_LARGE";
  pieces: (number | { blog: number })[];
}
