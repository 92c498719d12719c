import { useEffect, useEffectEvent, useState } from "react";
import { InteractionManager } from "react-native";

/** True once the interactions and animations that ran at mount have finished. */
export function useFinishAnimations(callback?: () => void): boolean {
  const [isFinished, setFinished] = useState(false);
  const finish = useEffectEvent(() => {
    callback?.();
    setFinished(true);
  });
  useEffect(() => {
    const task = InteractionManager.runAfterInteractions(() => finish());
    return () => task.cancel();
  }, []);
  return isFinished;
}
