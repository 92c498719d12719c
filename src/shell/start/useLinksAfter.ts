import { useEffect } from "react";
import { useDispatch } from "react-redux";
import type { Dispatch } from "redux";
import { openDeepLink } from "@/navigation/links/deepLinks";
import { handleUrl } from "@/navigation/links/handleUrl";
import { keyValueStore } from "@/platform/storage/keyValueStore";
import { onIncomingLink } from "@/platform/system/links";
import { push } from "@/platform/vendors/push";

/**
 * The storage key for a link to open after onboarding. The link is persisted because logging in
 * during onboarding reloads the page.
 */
const KEY = "waitingLink";

type WaitingLink = { link: string; isPush: boolean };

const keep = (waiting: WaitingLink) =>
  keyValueStore.set(KEY, JSON.stringify(waiting)).catch(() => undefined);

async function openWaitingLink(dispatch: Dispatch): Promise<void> {
  const text = await keyValueStore.get(KEY);
  if (!text) return;
  await keyValueStore.remove(KEY);
  const { link, isPush }: WaitingLink = JSON.parse(text);
  if (isPush) openDeepLink(link);
  else handleUrl(link, dispatch);
}

/**
 * Opens the links of push messages and those that other apps open in this app. A link that arrives
 * during onboarding opens once that is over.
 */
export function useLinksAfter(isInApp: boolean): void {
  const dispatch = useDispatch();
  useEffect(() => {
    if (isInApp) openWaitingLink(dispatch).catch(() => undefined);
    const openPush = isInApp ? openDeepLink : (link: string) => keep({ link, isPush: true });
    const open = (link: string) =>
      isInApp ? handleUrl(link, dispatch) : keep({ link, isPush: false });
    const stops = [push.onDeepLink(openPush), onIncomingLink(open)];
    return () => {
      for (const stop of stops) stop();
    };
  }, [isInApp, dispatch]);
}
