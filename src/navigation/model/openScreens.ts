import type { NavigationState, PartialState } from "@react-navigation/native";

type State = NavigationState | PartialState<NavigationState>;
type Route = { name: string; state?: State; params?: object };

/**
 * Returns the screens that are open inside a route, outermost first. They come from the route's
 * state or, until it has one, from its parameters.
 */
export function openScreens({ state, params }: Route): Route[] {
  const { screen, params: inner } = (params ?? {}) as { screen?: string; params?: object };
  const opened = screen ? { name: screen, params: inner } : undefined;
  const next: Route | undefined = state ? state.routes[state.index ?? 0] : opened;
  return next ? [next, ...openScreens(next)] : [];
}
