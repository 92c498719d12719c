import type { ReactNode } from "react";

/**
 * Joins texts, or gives each one that stands beside an element an element of its own. A browser's
 * translator replaces all text nodes, and React can then only change a text that has no siblings.
 */
export function separateTexts(parts: readonly ReactNode[]): ReactNode {
  const isText = (part: ReactNode) => typeof part !== "object";
  if (parts.every(isText)) return parts.join("");
  // biome-ignore lint/suspicious/noArrayIndexKey: A text has no other name than its place.
  return parts.map((part, index) => (isText(part) ? <span key={index}>{part}</span> : part));
}
