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

/** Fetches the brand's language, which must be there before anything is drawn. */
export async function fetchLanguagePack(): Promise<void> {
  setLanguagePack(isLumeo() ? (await import("./french")).french : (await import("./dutch")).dutch);
}
