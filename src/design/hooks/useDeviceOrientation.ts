import { useWindowDimensions } from "react-native";

export function useDeviceOrientation(): "landscape" | "portrait" {
  const { width, height } = useWindowDimensions();
  return width >= height ? "landscape" : "portrait";
}
