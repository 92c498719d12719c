import { i18n } from "@/design/texts/i18n";
import type { MireloCategory } from "./categories";

export const getCategoryTitle = (category: MireloCategory): string =>
  i18n.t(`mirelo.tabs.${category.toLowerCase() as Lowercase<MireloCategory>}`);
