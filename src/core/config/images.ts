import { isTablet } from "@/design/device";
import { Metrics } from "@/design/metrics";

export const AspectRatio = {
  /** The image keeps its original aspect ratio. */
  _0_0: "0/0",
  _1_1: "1/1",
  _16_9: "16/9",
  _3_1: "3/1",
  _3_2: "3/2",
  _4_3: "4/3",
  _5_6: "5/6",
  _9_16: "9/16",
} as const;
export type AspectRatio = (typeof AspectRatio)[keyof typeof AspectRatio];

/** The widths in pixels that the image service offers. */
export const imageWidths = [240, 640, 815, 1024, 1280] as const;

export function getImageUrl(
  image: { readonly url?: string } | undefined,
  ratio: AspectRatio = AspectRatio._0_0,
  width: number = Metrics.screenWidth,
): string | undefined {
  if (!image?.url) return undefined;
  const rendered = imageWidths.find((known) => known >= width) ?? imageWidths.at(-1);
  return `${image.url}&ratio=${ratio}&width=${rendered}`;
}

const HEIGHT_PER_WIDTH: Record<string, number> = {
  [AspectRatio._16_9]: 9 / 16,
  [AspectRatio._4_3]: 3 / 4,
  [AspectRatio._3_1]: 1 / 3,
  [AspectRatio._3_2]: 2 / 3,
  [AspectRatio._5_6]: 6 / 5,
  [AspectRatio._1_1]: 1,
};

export function calculateImageHeightByAspectRatio(
  width: number,
  ratio: string,
  fallbackHeight?: number,
): number {
  const factor = HEIGHT_PER_WIDTH[ratio];
  return factor ? width * factor : fallbackHeight || width;
}

/** Returns an embed's height from a ratio given as text: "4/3" at width 300 gives 225. */
export function calculateEmbeddedHeightByAspectRatio(
  ratioText: string | undefined,
  width: number = isTablet() ? Metrics.safeTabletWidth : Metrics.screenWidth,
): number {
  if (!/\d{1,2}\/\d{1,2}/.test(ratioText ?? "")) return width * (9 / 16);
  const [w, h] = (ratioText?.match(/\d+/g) ?? []).map((digits) => Number(digits) || 1);
  return (width * h) / w;
}
