import { isVanta } from "../config/buildConfig";
import { copyTexts } from "../mapping/copyTexts";
import { Mapper } from "../mapping/Mapper";
import { toText, toTexts } from "../mapping/toText";

/** A company with a corporate subscription for its employees. */
export type KeyAccount = {
  companyName?: string;
  agencies?: string[];
  logo?: string;
  intranetUrl?: string;
  tabs?: unknown;
};

export type CarouselNode = { section?: string; node?: string };

/** The app configuration from the server. Fields that the server did not send are absent. */
export type Configuration = {
  keyAccounts?: KeyAccount[];
  apiVersion?: number;
  /** When the server's translations last changed. */
  labelsLastUpdated?: string;
  aboUrl?: string;
  showAboWebview?: boolean;
  carouselNodes?: CarouselNode[];
  admantxRules?: unknown[];
};

const KeyAccountMapper = new Mapper<KeyAccount>("KeyAccountMapper", (json, view) => ({
  ...copyTexts(json, [], ["companyName", "logo", "intranetUrl"]),
  agencies: toTexts(json.agencies),
  tabs: view.tabs,
}));

const CarouselNodeMapper = new Mapper<CarouselNode>("CarouselNodeMapper", (json) =>
  copyTexts(json, [], ["section", "node"]),
);

export const ConfigurationMapper = new Mapper<Configuration>(
  "ConfigurationMapper",
  (json, view) => {
    // An API version that cannot be read must not make the app demand an update.
    const isReadable = !Array.isArray(json) && !Number.isNaN(Number(json.apiVersion ?? 0));
    if (!isReadable) throw new Error("The configuration cannot be read");
    return {
      keyAccounts:
        Array.isArray(json.keyAccounts) && json.keyAccounts.length
          ? KeyAccountMapper.mapArray(json.keyAccounts)
          : undefined,
      apiVersion: view.apiVersion,
      labelsLastUpdated: toText(json.labelsLastUpdated),
      aboUrl: toText(isVanta() ? json.aboUrlVanta : json.aboUrlLumeo),
      showAboWebview: view.articleEnabled,
      carouselNodes: CarouselNodeMapper.mapArray(view.carouselNodes),
      admantxRules: [json["admantx-brandsafety-rules"] ?? []].flat(),
    };
  },
);
