import { InteractionManager } from "react-native";

export function afterInteractions(work: () => void): () => void {
  const task = InteractionManager.runAfterInteractions(work);
  return () => task.cancel();
}

export const afterTransition = afterInteractions;

export const whenAtRest = afterInteractions;
