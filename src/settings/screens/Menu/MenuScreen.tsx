import { useNavigation } from "@react-navigation/native";
import { ScrollView, StyleSheet } from "react-native";
import { useDispatch } from "react-redux";
import { SnowplowPage } from "@/analytics/model/pages";
import { actionTrackMenuItemClick } from "@/analytics/state/trackingActions";
import { StyledText } from "@/design/components/StyledText/StyledText";
import { Metrics } from "@/design/metrics";
import { MenuTestIds } from "@/design/testIds/menu";
import { i18n } from "@/design/texts/i18n";
import { FontClass } from "@/design/theme/FontClass";
import { addressOf } from "@/navigation/links/screenAddresses";
import { ModalMenuItem, TouchableMenuItem } from "../../components/MenuItem/MenuItem";
import { MenuPage } from "../../components/MenuPage/MenuPage";
import { type AppSetting, useDarkmodeSetting, useReadStateSetting } from "./appSettings";
import { type MenuEntry, menuPages, settingPages } from "./menuPages";

/** Renders the menu on phones, with links to all menu pages and pickers for the app's settings. */
export function MenuScreen() {
  const navigation = useNavigation<{ navigate: (name: string) => void }>();
  const dispatch = useDispatch();
  const open = ({ name, category }: MenuEntry) => {
    dispatch(actionTrackMenuItemClick(category));
    navigation.navigate(name);
  };
  return (
    <MenuPage
      title={i18n.t("pages.menu")}
      page={SnowplowPage.MENU}
      testID={MenuTestIds.toolbarOverview}
    >
      <ScrollView testID={MenuTestIds.overview}>
        {menuPages.map((entry, index) => (
          <TouchableMenuItem
            key={entry.name}
            icon={entry.phoneIcon ?? entry.icon}
            title={i18n.t(entry.title)}
            href={addressOf(entry.name)}
            onPress={() => open(entry)}
            testID={MenuTestIds.button + index}
          />
        ))}
        <StyledText
          role="heading"
          fontClass={FontClass.UiH2}
          style={styles.heading}
          testID={MenuTestIds.appSettingsText}
        >
          {i18n.t("menu.appSettings.title")}
        </StyledText>
        <SettingItem page={settingPages.darkmode} setting={useDarkmodeSetting()} index={0} />
        <SettingItem page={settingPages.readState} setting={useReadStateSetting()} index={1} />
      </ScrollView>
    </MenuPage>
  );
}

type SettingItemProps<T> = {
  page: (typeof settingPages)[keyof typeof settingPages];
  setting: AppSetting<T>;
  index: number;
};

const SettingItem = <T,>({ page, setting, index }: SettingItemProps<T>) => (
  <ModalMenuItem
    icon={page.icon}
    title={i18n.t(page.title)}
    description={i18n.t(page.description)}
    modalTitle={setting.label}
    values={setting.values}
    initialValue={setting.value}
    onSave={setting.save}
    testID={MenuTestIds.modalMenuItem.button + index}
  />
);

const styles = StyleSheet.create({
  heading: {
    marginHorizontal: Metrics.baseMargin,
    marginTop: Metrics.margins.xlarge,
    marginBottom: Metrics.baseMargin,
  },
});
