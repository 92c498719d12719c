import { copyDeepProperty } from "@/core/mapping/properties";

/** Throws for a response without a URN, such as a proxy's HTML page that comes with status 200. */
export function readUrn(answer: unknown): string {
  const urn = copyDeepProperty(answer, "urn");
  if (typeof urn !== "string" || !urn) throw new Error("The answer holds no URN");
  return urn;
}
