import { RealmHandler } from "@/core/database/RealmHandler";
import type { TypeName } from "@/core/database/schemas";
import type { Values } from "@/core/database/storedObjects";
import type { Node } from "../model/article/Article";
import type { BlogPost } from "../model/article/BlogArticle";
import type { Paragraph } from "../model/article/Paragraph";
import type { SimpleImage } from "../model/media/SimpleImage";

/** Reads and writes single parts of articles and blogs, by their keys. */
const partsOf = <Part extends object>(type: TypeName) => ({
  load: (key: string) => RealmHandler.getInstance().load(type, key) as Promise<Part | undefined>,
  create: (part: Part) => RealmHandler.getInstance().create(type, part as Values),
  delete: (key: string) => RealmHandler.getInstance().delete(type, key),
});

export const RealmImage = partsOf<SimpleImage>("Image");
export const RealmNode = partsOf<Node>("Node");
export const RealmParagraph = partsOf<Paragraph>("Paragraph");
export const RealmPost = {
  ...partsOf<BlogPost>("Post"),
  delete: (urn: string) => RealmHandler.getInstance().deleteWhole("Post", urn),
};
