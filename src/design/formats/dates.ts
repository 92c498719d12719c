import { format } from "date-fns/format";
import { isSameDay } from "date-fns/isSameDay";
import { isSameYear } from "date-fns/isSameYear";
import { subDays } from "date-fns/subDays";
import { i18n } from "../texts/i18n";
import { getLanguagePack } from "../texts/languagePack";

type Instant = Date | string | number;

export const FORMAT_DATE_TIME = "dd/MM HH:mm";
export const FORMAT_TIME = "HH:mm";
export const FORMAT_FULL_DATE_TIME = "dd/MM/yyyy HH:mm";
export const FORMAT_DATE = "dd/MM/yy";
export const FORMAT_LONG_DATE = "d MMMM yyyy";
export const FORMAT_DAY = "EEEE";
export const FORMAT_FIREBASE_LOG = "MMdd_HHmmss";
export const FORMAT_FULL_DATE_MIRELO = "dd MMMM yyyy hh:mm";
export const FORMAT_FULL_WRITTEN_DATE = "EEEE'\n'd MMMM yyyy";

const literal = (text: string) => `'${text.replaceAll("'", "''")}'`;

type ArticlePatterns = Record<
  | "today"
  | "yesterday"
  | "other"
  | "updated"
  | "updatedToday"
  | "updatedYesterday"
  | "updatedOther",
  string
>;

function readArticlePatterns(): ArticlePatterns {
  const today = i18n.t("general.today");
  const yesterday = i18n.t("general.yesterday");
  const update = i18n.t("general.update");
  const at = i18n.t("general.tillDate");
  return {
    today: `${literal(`${today} ${at}`)} HH:mm`,
    yesterday: `${literal(`${yesterday} ${at}`)} HH:mm`,
    other: `dd/MM/yyyy ${literal(at)} HH:mm`,
    updated: `${literal(`${update} ${at}`)} HH:mm`,
    updatedToday: `${literal(`${update} ${today.toLowerCase()} ${at}`)} HH:mm`,
    updatedYesterday: `${literal(`${update} ${yesterday.toLowerCase()} ${at}`)} HH:mm`,
    updatedOther: `${literal(update)} dd/MM/yyyy ${literal(at)} HH:mm`,
  };
}

let articlePatterns: ArticlePatterns | undefined;

// The date formats for articles are built on first use and then cached, because they depend on
// translations that are loaded from the server.
function articlePattern(name: keyof ArticlePatterns): string {
  articlePatterns ??= readArticlePatterns();
  return articlePatterns[name];
}

/** French writes only the first day of a month as an ordinal, so "1 décembre" needs "1er". */
const FIRST_OF_MONTH = /(?<!\S)1(?= \p{L})/u;

/** Formats a date in the brand's language, and returns "" for an invalid date. */
export function formatDate(instant: Instant, pattern: string): string {
  const date = new Date(instant);
  if (Number.isNaN(date.getTime())) return "";
  const locale = getLanguagePack()?.dates;
  const text = format(date, pattern, { locale });
  return locale?.code === "fr" ? text.replace(FIRST_OF_MONTH, "1er") : text;
}

const isDayBefore = (instant: Instant, today: Instant) => isSameDay(instant, subDays(today, 1));

/** Formats a date and time. It omits the date for today, and the year for the current year. */
export function formatDateTime(instant: Instant, today: Instant): string {
  if (isSameDay(instant, today)) return formatDate(instant, FORMAT_TIME);
  const sameYear = isSameYear(instant, today);
  return formatDate(instant, sameYear ? FORMAT_DATE_TIME : FORMAT_FULL_DATE_TIME);
}

export const fullDate = (instant: Instant) => formatDate(instant, FORMAT_FULL_DATE_TIME);
export const simpleDate = (instant: Instant) => formatDate(instant, FORMAT_DATE);
export const simpleTime = (instant: Instant) => formatDate(instant, FORMAT_TIME);
export const fullDateTimeFormat = () => formatDate(new Date(), FORMAT_FIREBASE_LOG);
export const getFormatMireloDate = (instant: Instant) =>
  formatDate(instant, FORMAT_FULL_DATE_MIRELO);
export const getFullWritenDate = (instant: Instant) =>
  formatDate(instant, FORMAT_FULL_WRITTEN_DATE);

/** Formats the publication date of an article. */
export function fullDateArticle(instant: Instant | null | undefined, today: Instant): string {
  if (!instant) return "";
  if (isSameDay(instant, today)) return formatDate(instant, articlePattern("today"));
  if (isDayBefore(instant, today)) return formatDate(instant, articlePattern("yesterday"));
  return formatDate(instant, articlePattern("other"));
}

/** Formats the date on which an article was last updated. */
export function updatedDateArticle(
  updated: Instant | null | undefined,
  created: Instant,
  today: Instant,
): string {
  if (!updated) return "";
  if (isSameDay(updated, today)) {
    const name = isSameDay(created, updated) ? "updated" : "updatedToday";
    return formatDate(updated, articlePattern(name));
  }
  if (isDayBefore(updated, today)) return formatDate(updated, articlePattern("updatedYesterday"));
  return formatDate(updated, articlePattern("updatedOther"));
}

/** Returns yesterday's midnight in UTC as an ISO string, which is the form that the API expects. */
export function getISODateFormatOfYesterdaysDate(): string {
  const date = subDays(new Date(), 1);
  date.setUTCHours(0, 0, 0, 0);
  return date.toISOString();
}

const pad = (part: number) => String(part).padStart(2, "0");

export function formatTrackPlayerTime(seconds: number): string {
  const hours = Math.floor(seconds / 3600);
  const rest = [Math.floor((seconds % 3600) / 60), Math.floor(seconds % 60)];
  return (hours ? [hours, ...rest] : rest).map(pad).join(":");
}

/** Formats a duration as "mm:ss". Minutes wrap at 100, so 105 minutes appear as "05:00". */
export function getTimeinMinutesSeconds(seconds: number): string {
  return [Math.floor(seconds / 60), Math.floor(seconds % 60)]
    .map((part) => pad(part).slice(-2))
    .join(":");
}

/** Converts a podcast chapter's start time, such as "00:05:30" or "05:30", to seconds. */
export function getTimeInSeconds(text?: string | null): number | undefined {
  if (!text) return undefined;
  const parts = text.split(":").map((part) => Number.parseInt(part, 10));
  if (parts.length < 2) return 0;
  const [hours, minutes, seconds] = parts.length === 2 ? [0, ...parts] : parts;
  return hours * 3600 + minutes * 60 + seconds;
}
