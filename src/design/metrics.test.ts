import { columns, metricsFor } from "./metrics";

const tablet = (width: number, height: number) =>
  metricsFor({
    window: { width, height },
    isTablet: true,
    statusBarHeight: undefined,
    fontScale: 1,
  });

test.each([
  [
    tablet(1024, 768),
    { screenWidth: 768, safeTabletWidth: 610, safeTabletMargin: 79, sidebarWidth: 220 },
  ],
  [tablet(600, 900), { safeTabletWidth: 600, safeTabletMargin: 0, phoneContentMargin: 16 }],
  [tablet(800, 1280), { safeTabletWidth: 610, safeTabletMargin: 95, sidebarWidth: 256 }],
  [tablet(610, 900), { safeTabletWidth: 610, safeTabletMargin: 0, phoneContentMargin: 0 }],
])("a tablet's measures follow its shorter side (%#)", (metrics, expected) => {
  expect(metrics).toMatchObject({ ...expected, statusBarHeight: 20 });
});

test("columns share the width that margins and gutters leave", () => {
  expect(columns(1, 2, 16, 16, 375)).toBe(163.5);
  expect(columns(2, 2, 16, 16, 375)).toBe(343);
  expect(tablet(1, 1).newsfeedCarouselWidth(1200)).toBe(550);
});
