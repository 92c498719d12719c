import { MarketApiKeys } from "@/content/model/issue/MarketApiKeys";
import type { LanguageList } from "@/content/model/LanguageList";
import { LanguageListMapper } from "@/content/model/LanguageListMapper";
import { isVanta } from "@/core/config/buildConfig";
import { getUniqueArrayBy } from "@/core/mapping/getUniqueArrayBy";
import { Mapper } from "@/core/mapping/Mapper";
import { mapList } from "@/core/mapping/mapList";

const { MarketItem: itemKeys, MarketConfig: configKeys } = MarketApiKeys;

/** A security in the ticker strip, or a group of securities on the market board screen. */
export type MarketItem = { issueUrn?: string; stockMarketGroupUrn?: string; displayName: string };

/** The newsroom's configuration of the market tab. */
type MarketConfigFile = { overviewItems?: MarketItem[]; boardItems?: MarketItem[] };

export const MarketConfigItemMapper = new Mapper<MarketItem>("MarketConfigItemMapper", (json) => {
  const names = LanguageListMapper.map(json[itemKeys.displayNames]) as LanguageList;
  return {
    issueUrn: json[itemKeys.issueUrn],
    stockMarketGroupUrn: json[itemKeys.stockMarketGroupUrn],
    displayName: names[isVanta() ? "nl-BE" : "fr-BE"] || "",
  };
});

export const MarketConfigMapper = new Mapper<MarketConfigFile>("MarketConfigMapper", (json) => ({
  overviewItems: getUniqueArrayBy(
    MarketConfigItemMapper.mapArray(json[configKeys.sections]) ?? [],
    "issueUrn",
  ),
  boardItems: mapList(
    MarketConfigItemMapper,
    json[configKeys.boardItems] ?? [],
    "stockMarketGroupUrn",
  ),
}));
