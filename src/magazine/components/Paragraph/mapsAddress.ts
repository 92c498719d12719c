import type { Location } from "@/content/model/article/Embedded";

type Place = Pick<Location, "title" | "latitude" | "longitude">;

/** Returns the URL that opens a place in the device's maps app. */
export function mapsAddress({ title, latitude, longitude }: Place, isIos: boolean): string {
  // A geo URL puts the place's name in parentheses, so parentheses within the name must be escaped.
  // `encodeURIComponent` does not do that.
  const name = encodeURIComponent(title).replace(/[()]/g, (sign) => (sign === "(" ? "%28" : "%29"));
  return isIos
    ? `maps:0,0?q=${name}@${latitude},${longitude}`
    : `geo:0,0?q=${latitude},${longitude}(${name})`;
}
