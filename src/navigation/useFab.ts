import { useDispatch, useSelector } from "react-redux";
import {
  actionClearFabSettings,
  actionSetFabSettings,
  type FabSettings,
  selectFabSettings,
} from "./state/navigation";

/** Lets a screen set the floating action button when it gains focus, and clear it on blur. */
export function useFab() {
  const dispatch = useDispatch();
  return {
    fabSettings: useSelector(selectFabSettings),
    setFab: (settings: FabSettings) => dispatch(actionSetFabSettings(settings)),
    clearFab: () => dispatch(actionClearFabSettings()),
  };
}
