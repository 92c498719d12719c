import { useArticle, useBlog } from "@/content/database/useStoredItem";
import { BreakingBanner } from "./BreakingBanner";

type BreakingCellProps = { urn: string; onPress: (urn: string) => void };

export function BreakingCell({ urn, onPress }: BreakingCellProps) {
  return <BreakingBanner title={useArticle(urn)?.title} onPress={() => onPress(urn)} />;
}

export function BreakingBlogCell({ urn, onPress }: BreakingCellProps) {
  return <BreakingBanner title={useBlog(urn)?.title} onPress={() => onPress(urn)} />;
}
