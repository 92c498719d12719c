import { copyDeepProperty } from "@/core/mapping/properties";

/** The key of an article's place in the sections, under which its related articles are kept. */
export const createNodeString = (section = "", node = "", subNode = ""): string =>
  [section, node, subNode].filter(Boolean).join(".");

/** Creates the related-articles key from a node as the content API sends it. */
export function createNodeStringFromNode(node: unknown): string {
  const names = ["sectionUrl", "nodeUrl", "subNodeUrl"];
  const parts = names.map((name) => copyDeepProperty(node, ["nodeUrlResource", name], ""));
  return createNodeString(...(parts as string[]));
}
