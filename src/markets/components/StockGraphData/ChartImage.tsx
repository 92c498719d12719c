import type { ComponentProps } from "react";
import {
  ChartLayout,
  type ChartRes,
  type ChartStart,
  getStockMarketChart,
  toDevicePixels,
} from "@/core/config/charts";
import { CachedImage } from "@/design/components/CachedImage/CachedImage";
import { useIsDarkmode } from "@/design/hooks/useIsDarkmode";

type ChartImageProps = Omit<ComponentProps<typeof CachedImage>, "source"> & {
  /** The security's id at the chart service. */
  issueId: number;
  start: ChartStart;
  res: ChartRes;
  width: number;
  height: number;
};

/** Shows the chart service's image of the price history, at the screen's pixel density. */
export function ChartImage({ issueId, start, res, ...image }: ChartImageProps) {
  const layout = useIsDarkmode() ? ChartLayout.DARKMODE : ChartLayout.LIGHTMODE;
  const width = toDevicePixels(image.width);
  const height = toDevicePixels(image.height);
  const source = getStockMarketChart(issueId, start, res, width, height, layout);
  return <CachedImage {...image} source={source} hidePlaceholderImage />;
}
