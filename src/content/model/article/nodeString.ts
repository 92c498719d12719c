import { copyDeepProperty } from "@/core/mapping/properties";
import { toText } from "@/core/mapping/toText";

/**
 * Joins an article's section and subsections into the key under which related articles are stored.
 */
export const createNodeString = (section = "", node = "", subNode = ""): string =>
  [section, node, subNode].filter(Boolean).join(".");

/** Converts a section from the content API to the key under which related articles are stored. */
export function createNodeStringFromNode(node: unknown): string {
  const names = ["sectionUrl", "nodeUrl", "subNodeUrl"];
  const parts = names.map((name) => toText(copyDeepProperty(node, ["nodeUrlResource", name])));
  return createNodeString(...parts);
}
