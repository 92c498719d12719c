import { copyMapper } from "@/core/mapping/copyMapper";
import { Mapper } from "@/core/mapping/Mapper";
import { copyDeepProperty, copyObjectProperties } from "@/core/mapping/properties";
import { Colors } from "@/design/theme/colors";
import { Icons } from "@/design/theme/icons";
import { getTranslation } from "../getTranslation";
import { LanguageListMapper } from "../LanguageListMapper";
import { getAuthorImage } from "../media/images";
import {
  type Asset,
  type Author,
  type ExtraParameters,
  type Node,
  type Source,
  SourceType,
  type Tag,
} from "./Article";
import type { ChangeTracking, SimpleArticle } from "./Embedded";
import { getContent } from "./getContent";
import type { Label } from "./Label";

// These mappers handle the fields that articles, blogs and their teasers share.

export const AssetMapper = copyMapper<Asset>("AssetMapper", [], ["urn", "type", "coverUrn"]);

export const TagMapper = copyMapper<Tag>("TagMapper", ["key", "label", "teaser"]);

export const ChangeTrackingMapper = copyMapper<ChangeTracking>(
  "ChangeTrackingMapper",
  ["createdOn"],
  ["updatedOn", "publishedOn"],
);

export const ExtraParametersMapper = copyMapper<ExtraParameters>(
  "ExtraParametersMapper",
  [],
  ["redirectUrl", "dateString", "salutation"],
);

const NodeUrlResourceMapper = copyMapper<Pick<Node, "sectionUrl" | "nodeUrl" | "subNodeUrl">>(
  "NodeUrlResourceMapper",
  [],
  ["sectionUrl", "nodeUrl", "subNodeUrl"],
);

export const NodeMapper = new Mapper<Node>("NodeMapper", (json, view) => ({
  ...copyObjectProperties(json, ["urn", "section"], ["agency", "node", "subNode"]),
  ...NodeUrlResourceMapper.map(view.nodeUrlResource),
}));

export const AuthorMapper = new Mapper<Author>("AuthorMapper", (json, view) => ({
  ...copyObjectProperties(json, [], ["firstName", "lastName"]),
  key: `${json.firstName ?? ""}${json.lastName ?? ""}`,
  function: LanguageListMapper.map(view.function),
  image: getAuthorImage(json.embedded as Parameters<typeof getAuthorImage>[0]),
}));

const INSPIRATION = "inspiration";

export const LabelMapper = new Mapper<Label>("LabelMapper", (json, view) => ({
  labelText: getTranslation(LanguageListMapper.map(view.label), "") || "",
  badgeColor: copyDeepProperty(json, ["label", "badgeColor"], Colors.defaultBadgeColor),
  badgeTextColor: copyDeepProperty(json, ["label", "badgeTextColor"], Colors.white),
  icon: copyDeepProperty(json, ["label", "icon"]) === INSPIRATION ? Icons.ChartArrow : undefined,
}));

export const SourceMapper = new Mapper<Source>("SourceMapper", (json) => {
  if (Object.hasOwn(json, "keyword")) return { type: SourceType.KEYWORD, value: json.keyword };
  if (!Object.hasOwn(json, "issue")) return undefined;
  const names = LanguageListMapper.map(copyDeepProperty(json, ["issue", "shortName"], null));
  return { type: SourceType.WATCHLIST, value: getTranslation(names, "") || "" };
});

export const SimpleArticleMapper = new Mapper<SimpleArticle>("SimpleArticleMapper", (json) => ({
  ...copyObjectProperties(json, ["urn"]),
  ...getContent(json),
}));
