import { isVanta } from "@/core/config/buildConfig";

/** Returns the brand's name in the website's search services. */
export const getSearchAgency = (): string => (isVanta() ? "vanta" : "lumeon");
