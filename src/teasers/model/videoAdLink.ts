import { BuildConfig } from "@/core/config/buildConfig";
import { ServiceSettings } from "@/core/config/serviceSettings";
import { extractIdFromUrn } from "@/core/mapping/urn";
import { getAcceptance, type TargetingOptions } from "./adTargeting";
import { brandAdUnit } from "./adUnits";

type VideoTargeting = TargetingOptions & {
  crvSegments?: string;
  crvUserType?: string;
  isSponsored?: boolean;
  accountid?: string;
};

/** Returns the URL from which the video player requests the pre-roll ad. */
export function getVideoAdLink(
  slot: string,
  urn: string,
  targeting: VideoTargeting,
  isVertical: boolean,
  videoBrand?: string,
): string {
  const custom = {
    Acceptance: getAcceptance(),
    Technical: getAcceptance(),
    VideoId: extractIdFromUrn(urn),
    AssetId: targeting.assetId,
    Sponsored: targeting.isSponsored,
    ArticleType: targeting.articleType,
    Section: targeting.section,
    Node: targeting.node,
    Subnode: targeting.subNode,
    CRV_Segments: targeting.crvSegments,
    CRV_UserType: targeting.crvUserType,
    VideoBrand: videoBrand,
    accountid: targeting.accountid,
  };
  const pairs = Object.entries(custom).filter(([, value]) => (value ?? "") !== "");
  const parameters = {
    iu: brandAdUnit(`${slot}/instream`),
    description_url: encodeURIComponent(BuildConfig.WEBSITE),
    vpos: "preroll",
    cust_params: encodeURIComponent(pairs.map((pair) => pair.join("=")).join("&")),
    tfcd: "0",
    npa: "0",
    sz: isVertical ? "480x640" : "640x480",
    gdfp_req: "1",
    unviewed_position_start: "1",
    output: "vast",
    env: "vp",
    plcmt: "1",
    vpmute: "1",
    impl: "s",
    correlator: "",
  };
  const query = Object.entries(parameters).map((pair) => pair.join("="));
  return `${ServiceSettings.adServerUrl}/gampad/ads?${query.join("&")}`;
}
