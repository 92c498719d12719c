import { MireloGuideCategories, MireloGuideTaxonomyUrn, yearsOf } from "./guides";

test.each([
  ["Food", [10, 20, 8, 4]],
  ["Travel", [12, 11, 10, 5]],
] as const)(
  "the %s guide has its years in order, each with a tab of its own name and topic",
  (guide, sizes) => {
    const years = yearsOf(guide);
    expect(years).toEqual([2021, 2022, 2023, 2024]);
    for (const [index, year] of years.entries()) {
      const topics = MireloGuideTaxonomyUrn[guide][year];
      const names = Object.keys(topics);
      expect(names.length).toBe(sizes[index]);
      expect(Object.keys(MireloGuideCategories[guide][year])).toEqual(names);
      expect(new Set(Object.values(topics)).size).toBe(names.length);
    }
  },
);
