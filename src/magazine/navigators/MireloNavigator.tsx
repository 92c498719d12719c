import { createNativeStackNavigator } from "@react-navigation/native-stack";
import { spoken } from "@/design/texts/spoken";
import { Screen } from "@/navigation/components/Screen/Screen";
import { lazyScreen } from "@/navigation/navigators/lazyScreen";
import { ScreenFocus } from "@/platform/browser/focus";
import { MireloHomeNavigator } from "./MireloHomeNavigator";

const MireloSearch = lazyScreen(
  () => import("../screens/MireloSearch/MireloSearchScreen"),
  "MireloSearchScreen",
  Screen,
);
const MireloGuide = lazyScreen(
  () => import("../screens/MireloGuide/MireloGuideScreen"),
  "MireloGuideScreen",
  Screen,
);
const MireloSubCategory = lazyScreen(
  () => import("../screens/MireloSubCategory/MireloSubCategoryScreen"),
  "MireloSubCategoryScreen",
  Screen,
);

const Stack = createNativeStackNavigator();

/** The stack navigator for the weekend magazine. */
export const MireloNavigator = () => (
  <Stack.Navigator
    screenLayout={({ children }) => <ScreenFocus>{children}</ScreenFocus>}
    screenOptions={{ headerShown: false, animation: "slide_from_bottom" }}
  >
    <Stack.Screen name="MireloTabs" component={MireloHomeNavigator} />
    <Stack.Screen
      name="MireloSearch"
      component={MireloSearch}
      options={{ title: spoken("search") }}
    />
    <Stack.Screen name="MireloGuide" component={MireloGuide} />
    <Stack.Screen name="MireloSubCategory" component={MireloSubCategory} />
  </Stack.Navigator>
);
