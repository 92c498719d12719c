import { useEffect, useRef } from "react";
import { useStore } from "react-redux";
import { selectReader } from "@/core/presentReader";
import type { TokenState } from "@/core/state/token";
import { i18n } from "@/design/texts/i18n";
import { showAlert } from "@/platform/system/alert";
import { beginChange } from "@/platform/vendors/identityProvider/changesUnderWay";

/**
 * Returns a `save(send, onSaved)` function for a form, which ignores repeated presses. If `send`
 * fails, an alert is shown even if the form has closed. `onSaved` runs only if the form is still
 * open.
 */
export function useSaving(failure: string, message?: string) {
  const { getState } = useStore<{ token: TokenState }>();
  const isSent = useRef(false);
  const isOpen = useRef(false);
  useEffect(() => {
    isOpen.current = true;
    return () => {
      isOpen.current = false;
    };
  }, []);

  return async <Saved>(send: () => Promise<Saved>, onSaved: (saved: Saved) => void) => {
    if (isSent.current) return;
    isSent.current = true;
    const reader = selectReader(getState());
    // Logging out in another browser tab reloads this page. `beginChange` postpones that reload
    // until the reader has seen whether the form was saved.
    const finish = beginChange();
    try {
      const saved = await send();
      if (isOpen.current) onSaved(saved);
      finish();
    } catch {
      isSent.current = false;
      // The error alert is also shown after a logout, but not if another reader has since logged
      // in.
      if ([reader, undefined].includes(selectReader(getState())))
        showAlert({
          title: failure,
          message,
          buttons: [{ text: i18n.t("general.ok"), onPress: finish }],
        });
      else finish();
    }
  };
}
