import { ArticleType } from "./ArticleType";

const known = new Set<string>(Object.values(ArticleType));

export function mapArticleType(type: string): ArticleType | undefined {
  const name = type.toLowerCase();
  return known.has(name) ? (name as ArticleType) : undefined;
}
