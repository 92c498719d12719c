import { getAgency, isVanta } from "./buildConfig";

export function getAgencyGroupUrn(agency: string = getAgency()): string | undefined {
  return agency ? `urn:agencygroup:${agency}`.toLowerCase() : undefined;
}

export const getAgencies = () => `agencies=${isVanta() ? "vanta" : "lumeo"}`;
export const getSearchLanguage = () => (isVanta() ? "nl" : "fr");
