import { fetchPicture } from "../../views/picture";
import type { AdLife, AdRequest, NativeAd } from "./types";
import { useAd } from "./useAd";

const isPicture = (name: string) => name.startsWith("image_");

/** An ad of a template of ours, for the app to draw; nothing until it has come with its pictures. */
export const useNativeAd = ({
  templateId,
  ...slot
}: AdRequest & AdLife & { templateId: string }): NativeAd | undefined =>
  useAd<NativeAd>(slot, { templateId }, ({ assets }) => {
    const pictures = Object.keys(assets).filter(isPicture);
    return Promise.all([...new Set(pictures.map((name) => assets[name]))].map(fetchPicture));
  });
