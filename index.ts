import { registerRootComponent } from "expo";
import { getSearchLanguage } from "./src/core/config/agencies";
import { BuildConfig } from "./src/core/config/buildConfig";
import { fetchLanguagePack } from "./src/design/texts/languagePack";
import { registerFonts } from "./src/design/theme/registerFonts";
import { describePage, ignoreSecondPresses, wantsGallery } from "./src/platform/page";
import { splash } from "./src/platform/splash";
import { writeRulesOnUse } from "./src/platform/styleRules";

writeRulesOnUse();
describePage(BuildConfig.NAME, getSearchLanguage());
ignoreSecondPresses();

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
