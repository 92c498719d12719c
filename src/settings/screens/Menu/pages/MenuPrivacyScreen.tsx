import { ScrollView } from "react-native";
import { BuildConfig } from "@/core/config/buildConfig";
import { MenuTestIds } from "@/design/testIds/menu";
import { i18n } from "@/design/texts/i18n";
import type { TextKey } from "@/design/texts/textTable";
import { navigateToUrl } from "@/navigation/links/urlRouting";
import { openAddress } from "@/platform/system/links";
import { consent } from "@/platform/vendors/consent";
import { EmptyTabletSection } from "../../../components/EmptyTabletSection/EmptyTabletSection";
import { TouchableMenuItem } from "../../../components/MenuItem/MenuItem";
import { MenuPage } from "../../../components/MenuPage/MenuPage";

const ids = MenuTestIds.privacy;

const openText = (key: TextKey) => () => navigateToUrl(i18n.t(key));

const ROWS: [title: TextKey, onPress: () => void, testID: string][] = [
  [
    "menu.privacyConsent.termsAndConditions.title",
    openText("menu.privacyConsent.termsAndConditions.url"),
    ids.termsAndConditionItem,
  ],
  [
    "menu.privacyConsent.privacy.title",
    openText("menu.privacyConsent.privacy.url"),
    ids.privacyItem,
  ],
  [
    "menu.privacyConsent.cookiePolicy.title",
    openText("menu.privacyConsent.cookiePolicy.url"),
    ids.cookiePolicyItem,
  ],
  ["menu.privacyConsent.editCookies.title", consent.showPreferences, ids.editCookieItem],
  [
    "menu.privacyConsent.deletePersonalInfo.title",
    () => openAddress(BuildConfig.PRIVACY_DELETE_PERSONAL_INFO),
    ids.deletePersonalInfoItem,
  ],
];

export const MenuPrivacyScreen = () => (
  <MenuPage title={i18n.t("pages.privacy")} testID={ids.toolbar}>
    <ScrollView testID={ids.view}>
      <EmptyTabletSection />
      {ROWS.map(([title, onPress, testID]) => (
        <TouchableMenuItem key={title} title={i18n.t(title)} onPress={onPress} testID={testID} />
      ))}
    </ScrollView>
  </MenuPage>
);
