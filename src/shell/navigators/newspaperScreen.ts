import { isTablet } from "@/design/device";
import { lazyScreen } from "@/navigation/navigators/lazyScreen";

/** The printed newspaper, a section on tablets and a page above the sections on phones. */
export const Newspaper = lazyScreen(
  () => import("@/printEdition/screens/PrintEdition/PrintEditionNewspaperPage"),
  "PrintEditionNewspaperPage",
);
// Tablets start on the newspaper, so its code loads during start-up.
if (isTablet()) Newspaper.fetch().catch(() => undefined);
