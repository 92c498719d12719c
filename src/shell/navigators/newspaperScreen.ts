import { isTablet } from "@/design/device";
import { lazyScreen } from "@/navigation/navigators/lazyScreen";

/** The printed newspaper, a section on tablets and a page above the sections on phones. */
export const Newspaper = lazyScreen(
  () => import("@/printEdition/screens/PrintEdition/PrintEditionNewspaperPage"),
  "PrintEditionNewspaperPage",
);
// Tablets start with it: it arrives while the start waits for the services.
if (isTablet()) Newspaper.fetch().catch(() => undefined);
