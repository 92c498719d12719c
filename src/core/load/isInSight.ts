import { focusManager, onlineManager } from "@tanstack/react-query";

/**
 * Whether the reader sees the screen and a request for it can be sent. The navigation may be missing,
 * because images and dialogs also render outside navigators.
 */
export const isInSight = (navigation: { isFocused(): boolean } | undefined): boolean =>
  focusManager.isFocused() && onlineManager.isOnline() && (navigation?.isFocused() ?? true);
