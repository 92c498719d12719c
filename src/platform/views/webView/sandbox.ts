import type { WebViewProps } from "./types";

const SANDBOX = "allow-scripts allow-forms allow-popups allow-popups-to-escape-sandbox";

/**
 * Returns the iframe's sandbox flags. Only a page from another site gets `allow-same-origin`, which
 * it needs for its own cookies. Any other page could use that flag to access the app's data.
 */
export function sandboxOf(source: WebViewProps["source"]): string {
  const isElsewhere = "uri" in source && new URL(source.uri, location.href).origin !== origin;
  return isElsewhere ? `${SANDBOX} allow-same-origin` : SANDBOX;
}
