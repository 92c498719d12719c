import {
  type NavigationProp,
  type ParamListBase,
  StackActions,
  useNavigation,
} from "@react-navigation/native";
import { createNativeStackNavigator } from "@react-navigation/native-stack";
import { useEffect } from "react";
import { BackHandler } from "react-native";
import { isIos } from "@/core/config/buildConfig";
import { WebViewScreen } from "@/navigation/screens/WebView/WebViewScreen";
import { ScreenFocus } from "@/platform/browser/focus";
import { consent } from "@/platform/vendors/consent";
import { AppTrackingComponent } from "../screens/Onboarding/AppTrackingComponent";
import { AuthenticationOverviewComponent } from "../screens/Onboarding/AuthenticationOverviewComponent";
import { NotificationSelectionComponent } from "../screens/Onboarding/NotificationSelectionComponent";

const Stack = createNativeStackNavigator();

/** The tracking prompt is shown only on iOS, to readers who consented to some purpose. */
async function mayAskForTracking(): Promise<boolean> {
  if (!isIos()) return false;
  const { purposes } = await consent.getCurrentUserStatus();
  return Object.values(purposes).some(({ enabled }) => enabled);
}

function TopicsStep() {
  const navigation = useNavigation<NavigationProp<ParamListBase>>();
  const goOn = async () => {
    if (!navigation.isFocused()) return;
    const isAsked = await mayAskForTracking().catch(() => false);
    navigation.dispatch(StackActions.replace(isAsked ? "AppTracking" : "AuthenticationOverview"));
  };
  return (
    <NotificationSelectionComponent
      onComplete={goOn}
      openPrivacy={(href) => navigation.navigate("Webview", { href })}
    />
  );
}

function TrackingStep() {
  const navigation = useNavigation<NavigationProp<ParamListBase>>();
  return (
    <AppTrackingComponent
      onComplete={() => navigation.dispatch(StackActions.replace("AuthenticationOverview"))}
    />
  );
}

/** The onboarding steps: notification topics, tracking on iOS and login. Going back is blocked. */
export function OnboardingNavigator({ onComplete }: { onComplete: () => void }) {
  useEffect(() => {
    const backButton = BackHandler.addEventListener("hardwareBackPress", () => true);
    consent.setupUI();
    return () => backButton.remove();
  }, []);
  return (
    <Stack.Navigator
      screenLayout={({ children }) => <ScreenFocus>{children}</ScreenFocus>}
      screenOptions={{ headerShown: false, gestureEnabled: false }}
    >
      <Stack.Screen name="NotificationSelection" component={TopicsStep} />
      {isIos() && <Stack.Screen name="AppTracking" component={TrackingStep} />}
      <Stack.Screen name="AuthenticationOverview">
        {() => <AuthenticationOverviewComponent onComplete={onComplete} />}
      </Stack.Screen>
      <Stack.Screen
        name="Webview"
        component={WebViewScreen}
        options={{ presentation: "fullScreenModal" }}
      />
    </Stack.Navigator>
  );
}
