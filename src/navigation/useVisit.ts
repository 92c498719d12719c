import { useFocusEffect, useNavigation, useRoute } from "@react-navigation/native";
import { useCallback, useEffectEvent } from "react";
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
  useFocusEffect(
    useCallback(() => {
      afterInteractions(() => visit(transitionType));
      return () => {
        // The `transitionType` parameter is cleared on blur, so that analytics does not report it
        // again for the screen's next visit.
        if (transitionType && !navigation.isFocused()) {
          navigation.setParams({ transitionType: undefined });
        }
      };
    }, [navigation, transitionType]),
  );
  return transitionType;
}
