import { RealmHandler } from "@/core/database/RealmHandler";
import type { TypeName } from "@/core/database/schemas";
import type { Values } from "@/core/database/storedObjects";
import type { Node } from "../model/article/Article";
import type { BlogPost } from "../model/article/BlogArticle";
import type { Paragraph } from "../model/article/Paragraph";
import type { SimpleImage } from "../model/media/SimpleImage";
import { contentSchemas } from "./contentSchemas";

/** Reads and writes single parts of articles and blogs, by their keys. */
const partsOf = <Part extends object>(type: TypeName, read: (stored: Values) => Part) => ({
  schema: contentSchemas[type],
  async load(key: string): Promise<Part | undefined> {
    const stored = await RealmHandler.getInstance().load(type, key);
    return stored && read(stored);
  },
  create: (part: Part) => RealmHandler.getInstance().create(type, part as Values),
  delete: (key: string) => RealmHandler.getInstance().delete(type, key),
});

/** The database does not hold an image's place in a list, so each one reads back as the first. */
export const realmToImage = (stored: Values) =>
  ({ ...stored, index: 0 }) as unknown as SimpleImage & { index: number };

export const realmToNode = (stored: Values) => stored as Node;
export const realmToParagraph = (stored: Values) => stored as Paragraph;
export const realmToPost = (stored: Values) => stored as unknown as BlogPost;

export const RealmImage = partsOf<SimpleImage>("Image", realmToImage);
export const RealmNode = partsOf<Node>("Node", realmToNode);
export const RealmParagraph = partsOf<Paragraph>("Paragraph", realmToParagraph);
export const RealmPost = partsOf<BlogPost>("Post", realmToPost);
