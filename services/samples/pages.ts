import type { Brand } from "../context.ts";
import {
  guidePage as frenchGuide,
  homePage as frenchHome,
  magazinePage as frenchMagazine,
} from "./articles/fr/pages.ts";
import {
  guidePage as dutchGuide,
  homePage as dutchHome,
  magazinePage as dutchMagazine,
} from "./articles/nl/pages.ts";
import type { Block } from "./story.ts";

export const homePages: Record<Brand, Block[]> = { vanta: dutchHome, lumeo: frenchHome };
export const magazinePages: Record<Brand, Block[]> = {
  vanta: dutchMagazine,
  lumeo: frenchMagazine,
};
export const guidePages: Record<Brand, Block[]> = { vanta: dutchGuide, lumeo: frenchGuide };
