import { copyTexts } from "@/core/mapping/copyTexts";
import { Mapper } from "@/core/mapping/Mapper";
import { copyObjectProperties } from "@/core/mapping/properties";
import { toText } from "@/core/mapping/toText";
import {
  AdvertisementTypes,
  type EmbeddedAdvertisement,
  type FeedAdvertisement,
} from "./Advertisement";

export const googleAdvertisementItemMapper = new Mapper<FeedAdvertisement>(
  "googleAdvertisementItemMapper",
  (json) => ({ adUnit: toText(json.slot), ...copyTexts(json, [], ["format", "type"]) }),
);

/** Maps an ad slot inside an article. Slots for ad servers other than Google's are dropped. */
export const advertisementEmbeddedMapper = new Mapper<EmbeddedAdvertisement>(
  "advertisementEmbeddedMapper",
  (json) =>
    json.type === AdvertisementTypes.GOOGLE
      ? {
          ...copyTexts(json, [], ["urn", "format", "slot", "type"]),
          ...copyObjectProperties(json, [], ["position"]),
        }
      : undefined,
);

/**
 * The server gives each article scored categories for ad targeting. Nearly every article has the
 * category "S_3275", so the app uses that category only when its score is above 25.
 */
const COMMON = { name: "S_3275", score: 25 };

/** Maps an ad targeting category of an article to the category's name. */
export const AdmantMapper = new Mapper<string>("AdmantMapper", ({ name, score }) => {
  const isNoise = name === COMMON.name && typeof score === "number" && score <= COMMON.score;
  return isNoise ? undefined : toText(name);
});
