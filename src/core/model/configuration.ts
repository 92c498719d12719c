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

export const ConfigurationApiKeys = {
  keyAccounts: "keyAccounts",
  apiVersion: "apiVersion",
  labelsLastUpdated: "labelsLastUpdated",
  aboUrlVanta: "aboUrlVanta",
  aboUrlLumeo: "aboUrlLumeo",
  showAboWebview: "articleEnabled",
  carouselNodes: "carouselNodes",
  admantxRules: "admantx-brandsafety-rules",
} as const;

const keys = ConfigurationApiKeys;

export const CarouselNodeApiKeys = { section: "section", node: "node" } as const;

export const KeyAccountFormatter = new Mapper<KeyAccount>("KeyAccountFormatter", (json, view) => ({
  ...copyTexts(json, [], ["companyName", "logo", "intranetUrl"]),
  agencies: toTexts(json.agencies),
  tabs: view.tabs,
}));

const CarouselNodeMapper = new Mapper<CarouselNode>("CarouselNodeMapper", (json) =>
  copyTexts(json, [], Object.values(CarouselNodeApiKeys)),
);

export const ConfigurationMapper = new Mapper<Configuration>(
  "ConfigurationMapper",
  (json, view) => {
    // An API version that cannot be read must not make the app demand an update.
    const isReadable = !Array.isArray(json) && !Number.isNaN(Number(json[keys.apiVersion] ?? 0));
    if (!isReadable) throw new Error("The configuration cannot be read");
    const keyAccounts = json[keys.keyAccounts];
    return {
      keyAccounts:
        Array.isArray(keyAccounts) && keyAccounts.length
          ? KeyAccountFormatter.mapArray(keyAccounts)
          : undefined,
      apiVersion: view[keys.apiVersion],
      labelsLastUpdated: toText(json[keys.labelsLastUpdated]),
      aboUrl: toText(json[isVanta() ? keys.aboUrlVanta : keys.aboUrlLumeo]),
      showAboWebview: view[keys.showAboWebview],
      carouselNodes: CarouselNodeMapper.mapArray(view[keys.carouselNodes]),
      admantxRules: [json[keys.admantxRules] ?? []].flat(),
    };
  },
);
