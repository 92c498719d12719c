import { useNavigation, useRoute } from "@react-navigation/native";
import { useEffectEvent } from "react";
import { useOnFocus } from "@/design/hooks/useOnFocus";
import { afterInteractions } from "@/platform/system/interactions";

type Params = { transitionType?: string };
type Navigation = { setParams: (params: Params) => void; isFocused: () => boolean };

/**
 * Calls `onVisit` whenever the screen gains focus. The callback's argument, which the hook also
 * returns, is the analytics value for how the reader reached the screen.
 */
export function useVisit(onVisit: (transitionType?: string) => void): string | undefined {
  const navigation = useNavigation<Navigation>();
  const transitionType = (useRoute().params as Params | undefined)?.transitionType;
  const visit = useEffectEvent(onVisit);
  useOnFocus(() => {
    afterInteractions(() => visit(transitionType));
    return () => {
      // The `transitionType` parameter is cleared on blur, so that analytics does not report it
      // again for the screen's next visit.
      if (transitionType && !navigation.isFocused()) {
        navigation.setParams({ transitionType: undefined });
      }
    };
  }, [navigation, transitionType]);
  return transitionType;
}
