import { isVanta } from "@/core/config/buildConfig";

/** The brand as the website's search services call it. */
export const getSearchAgency = (): string => (isVanta() ? "vanta" : "lumeon");
