import { fr } from "date-fns/locale/fr";
import { getLanguagePack, setLanguagePack } from "../texts/languagePack";
import {
  formatDateTime,
  formatTrackPlayerTime,
  fullDateArticle,
  getFormatMireloDate,
  getFullWritenDate,
  getISODateFormatOfYesterdaysDate,
  getTimeInSeconds,
  getTimeinMinutesSeconds,
  simpleDate,
  updatedDateArticle,
} from "./dates";

const at = (...parts: [number, number, number, number, number]) => {
  const [year, month, day, hours, minutes] = parts;
  return new Date(year, month - 1, day, hours, minutes);
};

const TODAY = at(2026, 1, 1, 15, 0);

test("labels of dates", () => {
  expect(formatDateTime(at(2026, 1, 1, 14, 5), TODAY)).toBe("14:05");
  expect(formatDateTime(at(2026, 3, 2, 14, 5), TODAY)).toBe("02/03 14:05");
  expect(formatDateTime(at(2025, 12, 31, 14, 5), TODAY)).toBe("31/12/2025 14:05");
  expect(simpleDate(at(2025, 3, 12, 0, 0).toISOString())).toBe("12/03/25");
  expect(getFormatMireloDate(at(2025, 3, 2, 14, 5))).toBe("02 maart 2025 02:05");
  expect(getFullWritenDate(at(2025, 3, 2, 14, 5))).toBe("zondag\n2 maart 2025");
  expect(simpleDate("no date")).toBe("");
});

test("the first of a month in French", () => {
  const dutch = getLanguagePack();
  if (!dutch) throw new Error("No language");
  setLanguagePack({ ...dutch, dates: fr });
  const day = (number: number) => getFullWritenDate(at(2026, 12, number, 14, 5));
  expect([1, 11].map(day)).toEqual(["mardi\n1er décembre 2026", "vendredi\n11 décembre 2026"]);
  setLanguagePack(dutch);
});

test("publication and update lines", () => {
  const today = at(2026, 1, 1, 14, 5);
  const yesterday = at(2025, 12, 31, 23, 59);
  const before = at(2025, 3, 12, 14, 5);
  const published = [undefined, today, yesterday, before];
  expect(published.map((date) => fullDateArticle(date, TODAY))).toEqual([
    "",
    "Vandaag om 14:05",
    "Gisteren om 23:59",
    "12/03/2025 om 14:05",
  ]);
  expect(updatedDateArticle(today, at(2026, 1, 1, 9, 0), TODAY)).toBe("Update om 14:05");
  expect(updatedDateArticle(today, yesterday, TODAY)).toBe("Update vandaag om 14:05");
  expect(updatedDateArticle(yesterday, before, TODAY)).toBe("Update gisteren om 23:59");
  expect(updatedDateArticle(before, before, TODAY)).toBe("Update 12/03/2025 om 14:05");
});

test("the query date is midnight in UTC of the day before", () => {
  jest.useFakeTimers({ now: new Date("2026-12-17T12:30:00Z") });
  expect(getISODateFormatOfYesterdaysDate()).toBe("2026-12-16T00:00:00.000Z");
  jest.useRealTimers();
});

test("durations", () => {
  expect([65, 3599, 3600, 3725.9, 360_000].map(formatTrackPlayerTime)).toEqual([
    "01:05",
    "59:59",
    "01:00:00",
    "01:02:05",
    "100:00:00",
  ]);
  expect([0, 65, 7500].map(getTimeinMinutesSeconds)).toEqual(["00:00", "01:05", "25:00"]);
  expect(["00:05:30", "05:30", "30", ""].map(getTimeInSeconds)).toEqual([330, 330, 0, undefined]);
});
