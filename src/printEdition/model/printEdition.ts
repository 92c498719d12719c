import { Mapper } from "@/core/mapping/Mapper";
import { copyObjectProperties } from "@/core/mapping/properties";
import { getFullWritenDate } from "@/design/formats/dates";

/** Days for which a downloaded newspaper stays on the device. */
export const ARCHIVE_DAYS = 30;

/** One day's newspaper. */
export type TwipeContentPackage = {
  id?: number;
  publicationDate?: string;
  expirationDate?: string;
  thumbnailUrl?: string;
  format?: string;
};

/** What can be read of it: the paper itself or a supplement. */
export type TwipePublication = {
  /** Missing as long as only the day's paper is known, not what it consists of. */
  id?: number;
  thumbnailUrl?: string;
  url?: string;
  type?: string;
  promospotDate?: string;
  contentPackageId?: number;
  publicationDate?: string;
};

type Answer = { success?: unknown; tokens?: unknown; publications?: unknown } | undefined;

/** The name of the customer's edition, under which the vendor keeps its papers. */
export function readEditionToken(answer: unknown): string {
  const { success, tokens } = (answer as Answer) ?? {};
  const token = success === true && Array.isArray(tokens) && tokens[0]?.token;
  if (typeof token !== "string" || !token) throw new Error("Invalid Edition Token");
  return token;
}

export const TwipeContentPackageListMapper = new Mapper<TwipeContentPackage>(
  "TwipeContentPackageListMapper",
  (json) =>
    copyObjectProperties(
      json,
      [],
      ["id", "publicationDate", "expirationDate", "thumbnailUrl", "format"],
    ),
);

const unquoted = (text: unknown) => (text as string).replaceAll('"', "");

const TwipePublicationMapper = new Mapper<TwipePublication, TwipeContentPackage | undefined>(
  "TwipePublicationMapper",
  (json, _view, edition) => ({
    ...copyObjectProperties(json, [], ["id", "thumbnailUrl", "url", "type"]),
    promospotDate: unquoted(json.promospotDate),
    ...(edition && {
      contentPackageId: edition.id,
      publicationDate: unquoted(edition.publicationDate),
    }),
  }),
);

/** All of a list or, by failing, nothing of it: half a newspaper is not shown as a whole one. */
export function readPublications(
  answer: unknown,
  edition?: TwipeContentPackage,
): TwipePublication[] {
  const { success, publications } = (answer as Answer) ?? {};
  if (success !== true || !Array.isArray(publications)) throw new Error("Invalid Publication");
  return publications.flatMap((each) => TwipePublicationMapper.map(each, false, edition) ?? []);
}

/** Stands for a day's paper until it is known what it consists of. */
export const announce = ({
  id,
  publicationDate = "",
  thumbnailUrl,
}: TwipeContentPackage): TwipePublication => ({
  contentPackageId: id,
  publicationDate: unquoted(publicationDate),
  thumbnailUrl,
});

/** What the kiosk shows where: the newest paper, the supplements, and all others. */
export function arrangeKiosk(
  publications: readonly TwipePublication[],
  supplements: readonly TwipePublication[] = [],
) {
  const ids = new Set(supplements.map(({ id }) => id));
  const isSupplement = ({ id }: TwipePublication) => id !== undefined && ids.has(id);
  const [main, ...others] = publications;
  return {
    main,
    supplements: publications.filter(isSupplement),
    archive: others.filter((each) => !isSupplement(each)),
  };
}

/** Weekday and date, one under the other. A bare date is that day wherever the reader is. */
export const writeDate = (date: string): string =>
  getFullWritenDate(/^\d{4}-\d{2}-\d{2}$/.test(date) ? `${date}T00:00` : date);
