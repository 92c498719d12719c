import { copyTexts } from "@/core/mapping/copyTexts";
import { getUniqueArrayBy } from "@/core/mapping/getUniqueArrayBy";
import { Mapper } from "@/core/mapping/Mapper";
import { copyObjectProperties } from "@/core/mapping/properties";
import { getFullWritenDate } from "@/design/formats/dates";

/** Days for which a downloaded newspaper stays on the device. */
export const ARCHIVE_DAYS = 30;

/** A content package is one day's newspaper with its supplements. */
export type TwipeContentPackage = {
  id?: number;
  publicationDate?: string;
  expirationDate?: string;
  thumbnailUrl?: string;
  format?: string;
};

/** A publication is one readable item of a day's newspaper: the main paper or a supplement. */
export type TwipePublication = {
  /**
   * The publication's id is missing until the contents of that day's newspaper have been fetched.
   */
  id?: number;
  thumbnailUrl?: string;
  url?: string;
  type?: string;
  promospotDate?: string;
  contentPackageId?: number;
  publicationDate?: string;
};

type Answer = { success?: unknown; tokens?: unknown; publications?: unknown } | undefined;

/** Reads the edition token, which identifies this publisher's newspapers at the e-paper vendor. */
export const PrintEditionTokenMapper = {
  map(answer: unknown): string {
    const { success, tokens } = (answer as Answer) ?? {};
    const token = success === true && Array.isArray(tokens) && tokens[0]?.token;
    if (typeof token !== "string" || !token) throw new Error("Invalid Edition Token");
    return token;
  },
};

export const TwipeContentPackageListMapper = new Mapper<TwipeContentPackage>(
  "TwipeContentPackageListMapper",
  (json) => ({
    ...copyObjectProperties(json, [], ["id"]),
    ...copyTexts(json, [], ["publicationDate", "expirationDate", "thumbnailUrl", "format"]),
  }),
);

const unquoted = (text: string) => text.replaceAll('"', "");

const TwipePublicationMapper = new Mapper<TwipePublication, TwipeContentPackage | undefined>(
  "TwipePublicationMapper",
  (json, _view, edition) => ({
    ...copyObjectProperties(json, [], ["id"]),
    ...copyTexts(json, [], ["thumbnailUrl", "url", "type"]),
    promospotDate: unquoted(copyTexts(json, ["promospotDate"]).promospotDate),
    ...(edition && {
      contentPackageId: edition.id,
      publicationDate: unquoted(copyTexts(edition, ["publicationDate"]).publicationDate),
    }),
  }),
);

/**
 * Maps the server's list of a day's publications (the main paper and its supplements). It throws if
 * one is invalid, so that an incomplete newspaper is never shown as complete.
 */
export function readPublications(
  answer: unknown,
  edition?: TwipeContentPackage,
): TwipePublication[] {
  const { success, publications } = (answer as Answer) ?? {};
  if (success !== true || !Array.isArray(publications)) throw new Error("Invalid Publication");
  const listed = publications.filter(Boolean);
  if (listed.length === 0 && publications.length > 0) throw new Error("Invalid Publication");
  return getUniqueArrayBy(
    listed.flatMap((each) => TwipePublicationMapper.map(each, false, edition) ?? []),
    "id",
  );
}

/** Returns a placeholder for a day's newspaper whose publications have not been fetched yet. */
export const announce = ({
  id,
  publicationDate = "",
  thumbnailUrl,
}: TwipeContentPackage): TwipePublication => ({
  contentPackageId: id,
  publicationDate: unquoted(publicationDate),
  thumbnailUrl,
});

/**
 * Splits the print editions into the newest paper, its supplements and the archive of older papers.
 */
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

/** Formats the weekday and the date on two lines. A date without a time is read as local time. */
export const writeDate = (date: string): string =>
  getFullWritenDate(/^\d{4}-\d{2}-\d{2}$/.test(date) ? `${date}T00:00` : date);
