import type { WebViewProps } from "./types";

const SANDBOX = "allow-scripts allow-forms allow-popups allow-popups-to-escape-sandbox";

/**
 * Returns sandbox flags that allow scripts but never with the app's origin. A page from another
 * origin keeps that origin, which it needs for cookies and storage.
 */
export function sandboxOf(source: WebViewProps["source"]): string {
  const isElsewhere = "uri" in source && new URL(source.uri, location.href).origin !== origin;
  return isElsewhere ? `${SANDBOX} allow-same-origin` : SANDBOX;
}
