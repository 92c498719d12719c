import { isAndroid } from "@/core/config/buildConfig";
import { useScreenReader } from "./useScreenReader";

/**
 * Returns whether the reader can select a text. Android takes such a text out of the link around it,
 * and TalkBack's double tap on it then opens nothing.
 */
export function useSelectable(isWanted?: boolean): boolean | undefined {
  const isRead = useScreenReader(isWanted === true && isAndroid());
  return isWanted && !isRead;
}
