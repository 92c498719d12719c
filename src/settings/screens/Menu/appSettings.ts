import { useDispatch, useSelector } from "react-redux";
import { SnowplowActions, SnowplowLabels } from "@/analytics/model/vocabulary";
import { actionTrackMenuSetting } from "@/analytics/state/trackingActions";
import { type ColorScheme, ControlledBy } from "@/core/model/user";
import { actionSetColorScheme, actionSetReadState, selectUserSettings } from "@/core/state/user";
import { i18n } from "@/design/texts/i18n";
import type { Choice } from "../../components/MenuItem/MenuItem";

/** An app setting with its options, its current value and a function that saves a choice. */
export type AppSetting<T> = {
  label: string;
  values: readonly Choice<T>[];
  value: T;
  /**
   * Saves the selected option of a setting and reports it to analytics, even if it is unchanged.
   */
  save: (value: T) => void;
};

const { DISABLE, ENABLE } = SnowplowActions;
const { READ_STATE, SCREEN_MODE_DARK, SCREEN_MODE_LIGHT, SCREEN_MODE_SYSTEM } = SnowplowLabels;

export function useReadStateSetting(): AppSetting<boolean> {
  const dispatch = useDispatch();
  return {
    label: i18n.t("menu.appSettings.readState.label"),
    values: [
      { value: true, label: i18n.t("menu.appSettings.readState.on") },
      { value: false, label: i18n.t("menu.appSettings.readState.off") },
    ],
    value: useSelector(selectUserSettings).showArticleReadStatus,
    save(value) {
      dispatch(actionSetReadState(value));
      dispatch(actionTrackMenuSetting(value ? ENABLE : DISABLE, READ_STATE));
    },
  };
}

/** The dark mode setting, in which undefined means following the device. */
export function useDarkmodeSetting(): AppSetting<ColorScheme | undefined> {
  const dispatch = useDispatch();
  const { colorScheme, controlledBy } = useSelector(selectUserSettings);
  return {
    label: i18n.t("menu.appSettings.darkmode.label"),
    values: [
      { value: "light", label: i18n.t("menu.appSettings.darkmode.light") },
      { value: "dark", label: i18n.t("menu.appSettings.darkmode.dark") },
      { value: undefined, label: i18n.t("menu.appSettings.darkmode.deviceSettings") },
    ],
    value: controlledBy === ControlledBy.USER ? colorScheme : undefined,
    save(value) {
      dispatch(actionSetColorScheme(value, value ? ControlledBy.USER : ControlledBy.DEVICE));
      const label = { light: SCREEN_MODE_LIGHT, dark: SCREEN_MODE_DARK };
      dispatch(actionTrackMenuSetting(ENABLE, value ? label[value] : SCREEN_MODE_SYSTEM));
    },
  };
}
