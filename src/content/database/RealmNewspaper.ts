import { RealmHandler } from "@/core/database/RealmHandler";
import type { Values } from "@/core/database/storedObjects";
import type { SimpleImage } from "../model/media/SimpleImage";

export type Newspaper = {
  readonly date: string;
  readonly sections?: unknown;
  readonly newspaperLinks?: unknown;
  readonly headerArticleUrns: readonly string[];
  readonly digitalOnly: boolean;
  readonly preflight: boolean;
  readonly fundsUrl: string;
  readonly financialInfoUrl: string;
  /** The images of the edition's property and art pages. */
  readonly immoAndArt?: readonly SimpleImage[];
};

export const realmToNewspaper = ({ links: newspaperLinks, ...stored }: Values): Newspaper =>
  ({ ...stored, newspaperLinks }) as Newspaper;

/** Reads and writes the editions of the newspaper in the database, by their dates. */
export const RealmNewspaper = {
  async load(date: string): Promise<Newspaper | undefined> {
    const stored = await RealmHandler.getInstance().load("Newspaper", date);
    return stored && realmToNewspaper(stored);
  },

  create: ({ newspaperLinks: links, ...newspaper }: Newspaper) =>
    RealmHandler.getInstance().create("Newspaper", { ...newspaper, links }),

  delete: (date: string) => RealmHandler.getInstance().delete("Newspaper", date),

  deleteList: (dates: readonly string[]) =>
    RealmHandler.getInstance().deleteList("Newspaper", dates),
};
