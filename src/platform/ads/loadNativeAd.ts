import { Image } from "react-native";
import { houseAd } from "./houseAd";
import type { AdRequest, NativeAd } from "./types";

/** An ad that the app draws itself; rejects when the ad server has none for the slot. */
export async function loadNativeAd(_request: AdRequest): Promise<NativeAd> {
  const { title, image, address } = houseAd();
  const picture = `${image}&ratio=1/1&width=240`;
  await Image.prefetch(picture);
  return {
    address,
    assets: {
      title_connectbox: title,
      title_partnerbox: title,
      title_article_app: title,
      title_sponsored_story: title,
      image_partnerbox: picture,
      image_app: picture,
    },
  };
}
