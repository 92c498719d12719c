import { registerRootComponent } from "expo";
import { BuildConfig } from "./src/core/config/buildConfig";
import { getLanguage } from "./src/design/texts/i18n";
import { fetchLanguagePack } from "./src/design/texts/languagePack";
import { registerFonts } from "./src/design/theme/registerFonts";
import {
  describePage,
  ignoreSecondPresses,
  spareScrolling,
  wantsGallery,
} from "./src/platform/page";
import { splash } from "./src/platform/splash";
import { writeRulesOnUse } from "./src/platform/styleRules";

writeRulesOnUse();
describePage(BuildConfig.NAME, getLanguage());
ignoreSecondPresses();
spareScrolling();

if (wantsGallery) {
  Promise.all([import("./src/design/gallery/Gallery"), fetchLanguagePack()]).then(([module]) => {
    registerFonts();
    splash.hide();
    registerRootComponent(module.Gallery);
  });
} else {
  // Only now: the app starts its work as soon as it is loaded.
  const { App }: typeof import("./src/shell/App") = require("./src/shell/App");
  registerRootComponent(App);
}
