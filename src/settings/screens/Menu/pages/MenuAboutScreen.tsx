import { useRef, useState } from "react";
import { ScrollView, StyleSheet, View } from "react-native";
import { useDispatch } from "react-redux";
import { SnowplowPage } from "@/analytics/model/pages";
import { BuildConfig, getAppVersion, ifIos, isIos, isVanta } from "@/core/config/buildConfig";
import { actionResetApp } from "@/core/state/cache";
import { RetryingImage } from "@/design/components/RetryingImage/RetryingImage";
import { StyledText } from "@/design/components/StyledText/StyledText";
import { isTablet } from "@/design/device";
import { TestIds } from "@/design/testIds/kit";
import { i18n } from "@/design/texts/i18n";
import { FontClass } from "@/design/theme/FontClass";
import { Icons } from "@/design/theme/icons";
import { ImageAssets } from "@/design/theme/images";
import { useTheme } from "@/design/theme/useTheme";
import { linkTo } from "@/navigation/links/linkTo";
import { showAlert } from "@/platform/system/alert";
import { buildNumber } from "@/platform/system/device/buildNumber";
import { openAddress } from "@/platform/system/links";
import { Touchable } from "@/platform/views/touchable";
import { MenuPage } from "../../../components/MenuPage/MenuPage";
import { type MenuRow, MenuRows } from "../../../components/MenuRows/MenuRows";

const TAPS = 7;
const TAPS_WITHIN_MS = 3000;
const LOGO_SIZE = 70;

const linkToPage = (href: string) => ({ href, onPress: () => openAddress(href) });
const linkToStore = () =>
  linkToPage(ifIos(BuildConfig.IOS_STORE_URL, BuildConfig.ANDROID_STORE_URL));

/** Several quick taps on the About page reveal the developer options until the page unmounts. */
function useDeveloperMode() {
  const [isOn, setOn] = useState(false);
  const taps = useRef(0);
  const countTap = () => {
    taps.current += 1;
    if (taps.current >= TAPS) setOn(true);
    else
      setTimeout(() => {
        taps.current = 0;
      }, TAPS_WITHIN_MS);
  };
  return { isOn, countTap };
}

export function MenuAboutScreen() {
  const { mainTheme, colorSchemeName } = useTheme();
  const { inset2, separator } = mainTheme.colors;
  const dispatch = useDispatch();
  const developerMode = useDeveloperMode();
  const ids = TestIds.menu.about;
  const { logoVantaIos, logoLumeoIos } = ImageAssets.storeLogo;

  const askToClear = () =>
    showAlert({
      title: i18n.t("menu.about.confirmationPopUp.title"),
      message: i18n.t("menu.about.confirmationPopUp.description"),
      buttons: [
        { text: i18n.t("general.no"), style: "cancel" },
        { text: i18n.t("general.yes"), onPress: () => dispatch(actionResetApp(true)) },
      ],
      colorScheme: colorSchemeName,
    });

  const rows: MenuRow[] = [
    [
      Icons.Speech,
      "menu.about.suggestion",
      linkToPage(BuildConfig.FEEDBACK_URL),
      ids.suggestionItem,
    ],
    [Icons.ThumbUp, "menu.about.rating", linkToStore(), ids.ratingItem],
    [Icons.License, "menu.about.licenses", linkTo("Licenses"), ids.licenses],
    [Icons.Clear, "menu.about.clearCache", { onPress: askToClear }, ids.clearItem],
  ];
  if (developerMode.isOn)
    rows.push(
      [Icons.Info, "menu.about.developerInfo", linkTo("DeveloperInfo"), ids.developerInfo],
      [Icons.Info, "pages.logging", linkTo("Logs"), ids.developerInfo],
    );

  const version = `${i18n.t("menu.about.version")} ${getAppVersion()}`;
  return (
    <MenuPage title={i18n.t("pages.about")} page={SnowplowPage.MENU_ABOUT} testID={ids.about}>
      <ScrollView testID={ids.view}>
        <View style={[styles.head, { backgroundColor: inset2, borderColor: separator }]}>
          <Touchable role="link" aria-label={i18n.t("menu.about.rating")} {...linkToStore()}>
            <RetryingImage
              source={isVanta() ? logoVantaIos : logoLumeoIos}
              style={styles.logo}
              testID={ids.logo}
            />
          </Touchable>
          {/* VoiceOver would press the `Text` where it stood before the page was scrolled. */}
          <View accessible={isIos()}>
            <StyledText
              role="none"
              fontClass={FontClass.UiLabel2}
              selectable={false}
              onPress={developerMode.countTap}
              testID={ids.version}
            >
              {developerMode.isOn ? `${version}\u00a0(${buildNumber})` : version}
            </StyledText>
          </View>
        </View>
        <MenuRows rows={rows} />
      </ScrollView>
    </MenuPage>
  );
}

const styles = StyleSheet.create({
  head: {
    alignItems: "center",
    paddingVertical: isTablet() ? 40 : 20,
    borderBottomWidth: StyleSheet.hairlineWidth,
  },
  logo: { width: LOGO_SIZE, height: LOGO_SIZE, borderRadius: 15, marginBottom: 10 },
});
