import {
  type NavigationProp,
  type ParamListBase,
  useNavigation as useToolkitNavigation,
} from "@react-navigation/native";
import { createNavigationMethods } from "./createNavigationMethods";

/** The navigation of the screen around it, which knows the app's places and reaches all of them. */
export function useNavigation() {
  const navigation = useToolkitNavigation<NavigationProp<ParamListBase>>();
  return { ...navigation, ...createNavigationMethods(navigation.dispatch) };
}
