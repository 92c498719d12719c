import type { Locale } from "date-fns";
import { isLumeo } from "@/core/config/buildConfig";
import type { TextTable } from "./textTable";

/** The built-in texts of one language, and its names of days and months. */
export type LanguagePack = { texts: TextTable; dates: Locale };

let pack: LanguagePack | undefined;

export const getLanguagePack = () => pack;

export function setLanguagePack(chosen: LanguagePack): void {
  pack = chosen;
}

const fetchPack = async () =>
  isLumeo() ? (await import("./french")).french : (await import("./dutch")).dutch;

/** Milliseconds between two attempts. */
const PAUSE = 1000;

/** Fetches the brand's language. Nothing can be drawn without it, so a lost network is waited out. */
export async function fetchLanguagePack(): Promise<void> {
  while (!pack) {
    try {
      setLanguagePack(await fetchPack());
    } catch {
      await new Promise((resolve) => setTimeout(resolve, PAUSE));
    }
  }
}
