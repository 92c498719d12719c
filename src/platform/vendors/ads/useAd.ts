import { useEffect, useEffectEvent, useState } from "react";
import { serviceValue } from "../../system/buildConfig";
import { request } from "../request";
import type { AdLife, AdRequest } from "./types";

/** The request parameters specific to a banner or a native ad. */
type Wish =
  { size: string; sizes?: readonly string[]; biddingId?: string } | { templateId: string };

async function fetchAd<Ad>({ adUnitId, targeting }: AdRequest, wish: Wish): Promise<Ad> {
  const address = `${serviceValue("adServerUrl")}/gampad/ads${adUnitId}`;
  const ad = await request(address, { method: "POST", json: { ...wish, ...targeting } });
  if (!ad) throw new Error("There is no ad for this slot");
  return ad as Ad;
}

/** Fetches the ad for an ad slot, and returns it once `prepare` has loaded the ad's assets. */
export function useAd<Ad>(
  slot: AdRequest & AdLife,
  wish: Wish,
  prepare: (ad: Ad) => Promise<unknown>,
): Ad | undefined {
  const { adUnitId, isOnHold } = slot;
  const [ad, setAd] = useState<Ad>();
  const load = useEffectEvent(async () => {
    const loaded = await fetchAd<Ad>(slot, wish);
    await prepare(loaded);
    return loaded;
  });
  const show = useEffectEvent((loaded: Ad) => {
    setAd(loaded);
    slot.onLoaded();
  });
  const clear = useEffectEvent((error: Error) => {
    setAd(undefined);
    slot.onFailed(error);
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: a changed slot needs a new ad.
  useEffect(() => {
    if (isOnHold) return;
    let isWanted = true;
    load().then(
      (loaded) => isWanted && show(loaded),
      (error) => isWanted && clear(error),
    );
    return () => {
      isWanted = false;
    };
  }, [adUnitId, isOnHold]);
  return ad;
}
