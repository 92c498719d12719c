import { Metrics } from "@/design/metrics";
import { device } from "@/platform/system/device";
import { buildEndpointUrl } from "./buildRequest";
import { ApiConfig } from "./endpoints";

export const ChartStart = {
  TODAY: "today",
  WEEKS_1: "1w",
  MONTHS_1: "1m",
  MONTHS_3: "3m",
  MONTHS_6: "6m",
  YEAR_1: "1y",
  YEAR_5: "5y",
} as const;
export type ChartStart = (typeof ChartStart)[keyof typeof ChartStart];

export const ChartRes = { INTRADAY: "intraday", ENDOFDAY: "endofday" } as const;
export type ChartRes = (typeof ChartRes)[keyof typeof ChartRes];

export const ChartLayout = { DARKMODE: "app-dark-mode", LIGHTMODE: "app-light-mode" } as const;
export type ChartLayout = (typeof ChartLayout)[keyof typeof ChartLayout];

export const toDevicePixels = (size: number) => Math.round(size * device.pixelRatio);

export function getStockMarketChart(
  issueId: string | number,
  startDate: ChartStart,
  res: ChartRes,
  width = toDevicePixels(Metrics.safeTabletWidth),
  height = toDevicePixels(Metrics.screenWidth / 2),
  layout: ChartLayout = ChartLayout.LIGHTMODE,
): string {
  const values = { layout, issueId, startDate, res, width, height };
  return buildEndpointUrl(ApiConfig.endpoints.STOCK_CHART, values);
}
