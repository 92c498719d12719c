import type { WebViewProps } from "./types";

const SANDBOX = "allow-scripts allow-forms allow-popups allow-popups-to-escape-sandbox";

/**
 * Scripts run, but never with the app's origin: its storage, cookies and window stay out of reach.
 * A page from elsewhere keeps its own, without which it has no cookies and no storage.
 */
export function sandboxOf(source: WebViewProps["source"]): string {
  const isElsewhere = "uri" in source && new URL(source.uri, location.href).origin !== origin;
  return isElsewhere ? `${SANDBOX} allow-same-origin` : SANDBOX;
}
