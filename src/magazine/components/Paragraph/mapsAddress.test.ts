import { isAllowedAddress } from "@/platform/system/links/isAllowedAddress";
import { mapsAddress } from "./mapsAddress";

const place = { title: "Eet & Slaap (zee)", latitude: 51.2, longitude: 2.9 };

test.each([
  [true, "maps:0,0?q=Eet%20%26%20Slaap%20%28zee%29@51.2,2.9"],
  [false, "geo:0,0?q=51.2,2.9(Eet%20%26%20Slaap%20%28zee%29)"],
])("iOS %s: the maps URL contains the place's full name", (isIos, address) => {
  expect(mapsAddress(place, isIos)).toBe(address);
  expect(isAllowedAddress(address)).toBe(true);
});
