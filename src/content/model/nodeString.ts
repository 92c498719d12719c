/** The key of an article's place in the sections, under which its related articles are kept. */
export const createNodeString = (section = "", node = "", subNode = ""): string =>
  [section, node, subNode].filter(Boolean).join(".");
