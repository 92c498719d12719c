import type { Locale } from "date-fns";
import { isLumeo } from "@/core/config/buildConfig";
import { untilImported } from "@/core/untilImported";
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

/** Loads the brand's language pack, without which the app cannot render. */
export async function fetchLanguagePack(): Promise<void> {
  if (!pack) setLanguagePack(await untilImported(fetchPack));
}
