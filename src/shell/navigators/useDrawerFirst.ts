import {
  type NavigationAction,
  type NavigationProp,
  type NavigationState,
  type ParamListBase,
  type Router,
  useNavigation,
} from "@react-navigation/native";

type Outer = NavigationProp<ParamListBase> | undefined;

function isDrawerOpen(navigation: Outer): boolean {
  const state = navigation?.getState();
  if (!state) return false;
  const entries = (state.history ?? []) as { type?: string }[];
  if (state.type === "drawer") return entries.some(({ type }) => type === "drawer");
  return isDrawerOpen(navigation?.getParent());
}

/**
 * Overrides a React Navigation tab router so that Back closes an open drawer instead of switching
 * tabs. Only the browser needs the override; on Android and iOS the drawer closes first anyway.
 */
export function useDrawerFirst() {
  const navigation = useNavigation<NavigationProp<ParamListBase>>();
  return <State extends NavigationState, Action extends NavigationAction>(
    original: Router<State, Action>,
  ): Partial<Router<State, Action>> => ({
    getStateForAction: (state, action, options) =>
      action.type === "GO_BACK" && isDrawerOpen(navigation)
        ? null
        : original.getStateForAction(state, action, options),
  });
}
