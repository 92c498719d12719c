import type {
  DefaultNavigatorOptions,
  EventMapBase,
  NavigationProp,
  ParamListBase,
  TabNavigationState,
  TabRouterOptions,
  TypedNavigator,
} from "@react-navigation/native";
import type { ComponentType } from "react";

export type TabState = TabNavigationState<ParamListBase>;

type Navigation<Options extends object, Events extends EventMapBase> = NavigationProp<
  ParamListBase,
  string,
  string | undefined,
  TabState,
  Options,
  Events
>;

/** What a navigator of our own takes whose screens have `Options` and hear `Events`. */
export type TabNavigatorProps<
  Options extends object,
  Events extends EventMapBase,
> = DefaultNavigatorOptions<
  ParamListBase,
  string | undefined,
  TabState,
  Options,
  Events,
  Navigation<Options, Events>
> &
  TabRouterOptions;

/** Such a navigator with its screens. */
export type TabNavigator<
  Options extends object,
  Events extends EventMapBase,
  Props extends TabNavigatorProps<Options, Events> = TabNavigatorProps<Options, Events>,
> = TypedNavigator<{
  ParamList: ParamListBase;
  NavigatorID: undefined;
  State: TabState;
  ScreenOptions: Options;
  EventMap: Events;
  NavigationList: Record<string, Navigation<Options, Events>>;
  Navigator: ComponentType<Props>;
}>;
