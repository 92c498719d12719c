import { copyDeepProperty } from "@/core/mapping/properties";

/** Joins an article's section and subsections into the key that stores its related articles. */
export const createNodeString = (section = "", node = "", subNode = ""): string =>
  [section, node, subNode].filter(Boolean).join(".");

/** Creates the key that stores related articles from a section object of the content API. */
export function createNodeStringFromNode(node: unknown): string {
  const names = ["sectionUrl", "nodeUrl", "subNodeUrl"];
  const parts = names.map((name) => copyDeepProperty(node, ["nodeUrlResource", name], ""));
  return createNodeString(...(parts as string[]));
}
