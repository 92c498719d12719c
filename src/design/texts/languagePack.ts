import type { Locale } from "date-fns";
import { isLumeo } from "@/core/config/buildConfig";
import type { TextTable } from "./textTable";

/** The built-in texts of one language, and its date-fns locale. */
export type LanguagePack = { texts: TextTable; dates: Locale };

let pack: LanguagePack | undefined;

export const getLanguagePack = () => pack;

export function setLanguagePack(chosen: LanguagePack): void {
  pack = chosen;
}

const fetchPack = async () =>
  isLumeo() ? (await import("./french")).french : (await import("./dutch")).dutch;

/** The delay in milliseconds before a failed import of the language pack is retried. */
const PAUSE = 1000;

/** Loads the brand's language pack. The app cannot render without it, so failures are retried. */
export async function fetchLanguagePack(): Promise<void> {
  while (!pack) {
    try {
      setLanguagePack(await fetchPack());
    } catch {
      await new Promise((resolve) => setTimeout(resolve, PAUSE));
    }
  }
}
