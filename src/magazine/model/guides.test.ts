import { MireloGuideCategories, yearsOf } from "./guides";

test.each(["Food", "Travel"] as const)(
  "the %s guide has its years in order, each with a tab of its own name and topic",
  (guide) => {
    const years = yearsOf(guide);
    expect(years).toEqual([2021, 2022, 2023, 2024]);
    for (const year of years) {
      const chapters = MireloGuideCategories[guide][year];
      expect(chapters.length).toBeGreaterThan(0);
      for (const field of ["name", "taxonomyUrn"] as const)
        expect(new Set(chapters.map((chapter) => chapter[field])).size).toBe(chapters.length);
    }
  },
);
