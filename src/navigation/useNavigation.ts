import {
  type NavigationProp,
  type ParamListBase,
  useNavigation as useToolkitNavigation,
} from "@react-navigation/native";
import { createNavigationMethods } from "./createNavigationMethods";

/** Returns the enclosing screen's navigation object, with typed methods that reach every screen. */
export function useNavigation() {
  const navigation = useToolkitNavigation<NavigationProp<ParamListBase>>();
  return { ...navigation, ...createNavigationMethods(navigation.dispatch) };
}
