import { isTablet } from "@/design/device";
import { lazyScreen } from "@/navigation/navigators/lazyScreen";

/** The print edition's screen. Tablets show it as a tab, and phones open it on top of the tabs. */
export const Newspaper = lazyScreen(
  () => import("@/printEdition/screens/PrintEdition/PrintEditionNewspaperPage"),
  "PrintEditionNewspaperPage",
);
// Tablets start on the print edition, so its code is loaded during start-up.
if (isTablet()) Newspaper.fetch().catch(() => undefined);
