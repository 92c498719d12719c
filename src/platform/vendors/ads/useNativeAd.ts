import { fetchPicture } from "../../views/picture";
import type { AdLife, AdRequest, NativeAd } from "./types";
import { useAd } from "./useAd";

type NativeAdSlot = AdRequest &
  AdLife & {
    templateId: string;
    /** The name of the ad asset that holds the image to show. */
    picture: string;
  };

/**
 * Loads a native ad, which the app renders with its own components. Returns undefined until the ad
 * has loaded and its image has loaded or failed, since the ad's title works without the image.
 */
export const useNativeAd = ({ templateId, picture, ...slot }: NativeAdSlot): NativeAd | undefined =>
  useAd<NativeAd>(slot, { templateId }, async ({ assets }) => {
    if (assets[picture]) await fetchPicture(assets[picture]).catch(() => undefined);
  });
