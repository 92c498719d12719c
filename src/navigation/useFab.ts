import { useDispatch, useSelector } from "react-redux";
import {
  actionClearFabSettings,
  actionSetFabSettings,
  type FabSettings,
  selectFabSettings,
} from "./state/navigation";

/** The floating action button: a screen sets its own on focus and clears it on blur. */
export function useFab() {
  const dispatch = useDispatch();
  return {
    fabSettings: useSelector(selectFabSettings),
    setFab: (settings: FabSettings) => dispatch(actionSetFabSettings(settings)),
    clearFab: () => dispatch(actionClearFabSettings()),
  };
}
