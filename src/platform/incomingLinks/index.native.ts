/*
 * Passes on links that open the app: the launch link once, later ones to a listener until the
 * returned function is called.
 */
import { Linking } from "react-native";

export async function getLaunchLink(): Promise<string | undefined> {
  return (await Linking.getInitialURL()) ?? undefined;
}

export function onIncomingLink(listener: (link: string) => void): () => void {
  const subscription = Linking.addEventListener("url", ({ url }) => listener(url));
  return () => subscription.remove();
}
