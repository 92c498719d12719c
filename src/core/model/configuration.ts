import { isVanta } from "../config/buildConfig";
import { Mapper } from "../mapping/Mapper";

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

const KeyAccountMapper = new Mapper<KeyAccount>("KeyAccountMapper", (_json, view) => ({
  companyName: view.companyName,
  agencies: view.agencies,
  logo: view.logo,
  intranetUrl: view.intranetUrl,
  tabs: view.tabs,
}));

const CarouselNodeMapper = new Mapper<CarouselNode>("CarouselNodeMapper", (_json, view) => ({
  section: view.section,
  node: view.node,
}));

export const ConfigurationMapper = new Mapper<Configuration>(
  "ConfigurationMapper",
  (json, view) => ({
    keyAccounts:
      Array.isArray(json.keyAccounts) && json.keyAccounts.length
        ? KeyAccountMapper.mapArray(json.keyAccounts)
        : undefined,
    apiVersion: view.apiVersion,
    labelsLastUpdated: view.labelsLastUpdated,
    aboUrl: isVanta() ? view.aboUrlVanta : view.aboUrlLumeo,
    showAboWebview: view.articleEnabled,
    carouselNodes: CarouselNodeMapper.mapArray(view.carouselNodes),
    admantxRules: [json["admantx-brandsafety-rules"] ?? []].flat(),
  }),
);
