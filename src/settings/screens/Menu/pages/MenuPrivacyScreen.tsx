import { ScrollView } from "react-native";
import { BuildConfig } from "@/core/config/buildConfig";
import { MenuTestIds } from "@/design/testIds/menu";
import { i18n } from "@/design/texts/i18n";
import type { TextKey } from "@/design/texts/textTable";
import { addressOfUrl, navigateToUrl } from "@/navigation/links/urlRouting";
import { openAddress } from "@/platform/system/links";
import { consent } from "@/platform/vendors/consent";
import type { Link } from "@/platform/views/touchable";
import { EmptyTabletSection } from "../../../components/EmptyTabletSection/EmptyTabletSection";
import { TouchableMenuItem } from "../../../components/MenuItem/MenuItem";
import { MenuPage } from "../../../components/MenuPage/MenuPage";

const ids = MenuTestIds.privacy;

const linkToText = (key: TextKey) => (): Link => ({
  href: addressOfUrl(i18n.t(key)),
  onPress: () => navigateToUrl(i18n.t(key)),
});
const linkToDeletion = (): Link => ({
  href: BuildConfig.PRIVACY_DELETE_PERSONAL_INFO,
  onPress: () => openAddress(BuildConfig.PRIVACY_DELETE_PERSONAL_INFO),
});

const ROWS: [title: TextKey, getLink: () => Link, testID: string][] = [
  [
    "menu.privacyConsent.termsAndConditions.title",
    linkToText("menu.privacyConsent.termsAndConditions.url"),
    ids.termsAndConditionItem,
  ],
  [
    "menu.privacyConsent.privacy.title",
    linkToText("menu.privacyConsent.privacy.url"),
    ids.privacyItem,
  ],
  [
    "menu.privacyConsent.cookiePolicy.title",
    linkToText("menu.privacyConsent.cookiePolicy.url"),
    ids.cookiePolicyItem,
  ],
  [
    "menu.privacyConsent.editCookies.title",
    () => ({ onPress: consent.showPreferences }),
    ids.editCookieItem,
  ],
  ["menu.privacyConsent.deletePersonalInfo.title", linkToDeletion, ids.deletePersonalInfoItem],
];

export const MenuPrivacyScreen = () => (
  <MenuPage title={i18n.t("pages.privacy")} testID={ids.toolbar}>
    <ScrollView testID={ids.view}>
      <EmptyTabletSection />
      {ROWS.map(([title, getLink, testID]) => (
        <TouchableMenuItem key={title} title={i18n.t(title)} {...getLink()} testID={testID} />
      ))}
    </ScrollView>
  </MenuPage>
);
