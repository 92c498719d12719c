import type { StyleProp, ViewStyle } from "react-native";
import { type Action, createReducer, type PlainAction } from "@/core/action";
import type { IconName } from "@/design/theme/icons";
import type { Link } from "@/platform/views/touchable";

export const ACTION_SET_FAB_SETTINGS = "ACTION_SET_FAB_SETTINGS";
export const ACTION_CLEAR_FAB_SETTINGS = "ACTION_CLEAR_FAB_SETTINGS";

/** The floating action button that shows over the tabs. */
export type FabSettings = Link & {
  icon: IconName;
  /** The floating action button's accessibility label. */
  label: string;
  color?: string;
  iconColor?: string;
  style?: StyleProp<ViewStyle>;
};

export const actionSetFabSettings = (
  fabSettings: FabSettings,
): Action<{ fabSettings: FabSettings }> => ({
  type: ACTION_SET_FAB_SETTINGS,
  payload: { fabSettings },
});

export const actionClearFabSettings = (): PlainAction => ({ type: ACTION_CLEAR_FAB_SETTINGS });

type NavigationSliceState = { fabSettings?: FabSettings };

const NAVIGATION_INITIAL_STATE: NavigationSliceState = { fabSettings: undefined };

export const navigationReducer = createReducer<NavigationSliceState>(NAVIGATION_INITIAL_STATE, {
  [ACTION_SET_FAB_SETTINGS]: (state, { fabSettings }: { fabSettings: FabSettings }) => ({
    ...state,
    fabSettings,
  }),
  [ACTION_CLEAR_FAB_SETTINGS]: (state) => ({ ...state, fabSettings: undefined }),
});

export const selectFabSettings = (state: {
  navigation: NavigationSliceState;
}): FabSettings | undefined => state.navigation.fabSettings;
