import { useFocusEffect, useNavigation, useRoute } from "@react-navigation/native";
import { useCallback, useEffectEvent } from "react";
import { afterInteractions } from "@/platform/system/interactions";

type Params = { transitionType?: string };
type Navigation = { setParams: (params: Params) => void; isFocused: () => boolean };

/** Calls each time the reader comes to the screen, with the way that led there, and gives that way. */
export function useVisit(onVisit: (transitionType?: string) => void): string | undefined {
  const navigation = useNavigation<Navigation>();
  const transitionType = (useRoute().params as Params | undefined)?.transitionType;
  const visit = useEffectEvent(onVisit);
  useFocusEffect(
    useCallback(() => {
      afterInteractions(() => visit(transitionType));
      return () => {
        // The next visit is not of the same kind.
        if (transitionType && !navigation.isFocused()) {
          navigation.setParams({ transitionType: undefined });
        }
      };
    }, [navigation, transitionType]),
  );
  return transitionType;
}
