import { isVanta } from "@/core/config/buildConfig";

/** Returns the name by which the website's search services identify the current brand. */
export const getSearchAgency = (): string => (isVanta() ? "vanta" : "lumeon");
