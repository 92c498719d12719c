import { isIos } from "../host";
import type { View } from "../views";
import { callableModules } from "./engine";
import { fire } from "./fabric";
import { enter } from "./process";

/** Sends an event as the library does: on Android past React, to a module of its own. */
function tell(view: View, type: "Message" | "ShouldStartLoadWithRequest", event: object) {
  const { messagingModuleName } = view.props;
  const module = callableModules.get("RNCWebViewMessagingModule");
  if (isIos) fire(view, type, event);
  else enter(() => module?.()[`on${type}`]({ messagingModuleName, nativeEvent: event }));
}

/**
 * Simulates a script in an embedded page that navigates, by itself or at a press. The page posts each
 * press to the app. On Android, the library queues that message once more, so it arrives after the
 * navigation (`onMessage` in RNCWebView.java).
 */
export function navigateInPage(view: View, url: string, isPressed: boolean) {
  const { html = "" } = view.props.newSource as { html?: string };
  const data = /post\("(\w+)"\)/.exec(html)?.[1];
  const press = () => isPressed && tell(view, "Message", { data });
  if (isIos) press();
  tell(view, "ShouldStartLoadWithRequest", { url, isTopFrame: isIos || undefined });
  if (!isIos) press();
}
