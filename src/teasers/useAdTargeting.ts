import { useSyncExternalStore } from "react";
import { useSelector } from "react-redux";
import { selectAnonymousCampaignIds } from "@/core/state/campaign";
import {
  selectUserDetails,
  selectUserHasSubscriptions,
  selectUserIsLoggedIn,
} from "@/core/state/user";
import { device } from "@/platform/system/device";
import { consent } from "@/platform/vendors/consent";
import { describeReader, type ReaderTargeting } from "./model/adTargeting";

const { subscribe, get } = consent.status;

/** Returns the current ad targeting values for the reader. */
export const useAdTargeting = (): ReaderTargeting =>
  describeReader({
    isLoggedIn: useSelector(selectUserIsLoggedIn),
    isSubscribed: useSelector(selectUserHasSubscriptions),
    details: useSelector(selectUserDetails),
    anonymousCampaignIds: useSelector(selectAnonymousCampaignIds),
    deviceId: device.uniqueId,
    consent: useSyncExternalStore(subscribe, get),
  });
