/**
 * Links that other apps hand over. In a browser the page itself tells them, for instance to try one:
 * `dispatchEvent(new CustomEvent("incoming-link", { detail: address }))`.
 */
export async function getLaunchLink(): Promise<string | undefined> {
  return undefined;
}

export function onIncomingLink(listener: (link: string) => void): () => void {
  const tell = (event: Event) => listener(String((event as CustomEvent).detail));
  window.addEventListener("incoming-link", tell);
  return () => window.removeEventListener("incoming-link", tell);
}
