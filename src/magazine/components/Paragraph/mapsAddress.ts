import type { Location } from "@/content/model/article/Embedded";

type Place = Pick<Location, "title" | "latitude" | "longitude">;

/** What opens a place in the device's own maps. */
export function mapsAddress({ title, latitude, longitude }: Place, isIos: boolean): string {
  // Brackets end the name of a place, and stay as they are when encoded as a part of an address.
  const name = encodeURIComponent(title).replace(/[()]/g, (sign) => (sign === "(" ? "%28" : "%29"));
  return isIos
    ? `maps:0,0?q=${name}@${latitude},${longitude}`
    : `geo:0,0?q=${latitude},${longitude}(${name})`;
}
