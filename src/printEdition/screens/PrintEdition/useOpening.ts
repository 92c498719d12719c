import { useState } from "react";
import { useDispatch, useSelector } from "react-redux";
import { selectHasSubscription, subscriptionFetch } from "@/core/state/subscription";
import { selectUserIsLoggedIn } from "@/core/state/user";
import { useAuthentication } from "@/core/useAuthentication";
import { useOnline } from "@/core/useOnline";
import { i18n } from "@/design/texts/i18n";
import { showToast } from "@/design/toast";
import type { TwipePublication } from "../../model/printEdition";

/**
 * Opens an edition for subscribers, and shows other readers the login or the subscription offer.
 */
export function useOpening(open: (packageId?: number, publicationId?: number) => unknown) {
  const dispatch = useDispatch();
  const isOnline = useOnline();
  const isLoggedIn = useSelector(selectUserIsLoggedIn);
  const hasSubscription = useSelector(selectHasSubscription);
  const { login } = useAuthentication();
  const [isOffering, setOffering] = useState(false);

  const openPublication = ({ contentPackageId, id }: TwipePublication, isStored: boolean) => {
    if (!isStored && !isOnline) showToast(i18n.t("newspaper.kiosk.networkError"));
    else if (!isLoggedIn) login(() => dispatch(subscriptionFetch()));
    else if (hasSubscription === false) setOffering(true);
    // If the reader's subscription status has not loaded, the app tries to open the edition anyway,
    // because the e-paper service rejects non-subscribers itself.
    else open(contentPackageId, id);
  };
  return { openPublication, isOffering, endOffer: () => setOffering(false) };
}
