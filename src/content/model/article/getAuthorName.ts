import type { Author } from "./Article";

/** Returns an author's full name, or the part of it that is known. */
export const getAuthorName = ({ firstName, lastName }: Author): string =>
  [firstName, lastName].filter(Boolean).join(" ");
