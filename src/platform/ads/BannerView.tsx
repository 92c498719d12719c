import { Image, Pressable, StyleSheet, Text } from "react-native";
import { pressedByEnter } from "../keyboard";
import { openAddress } from "../openAddress";
import { houseAd } from "./houseAd";
import type { BannerProps } from "./types";

const FLUID = "320x100";

/** One banner of the ad server. It must be drawn to load, and takes its size at once. */
export function BannerView({ requestedSize, onLoaded, onFailed }: BannerProps) {
  const { title, image, address } = houseAd();
  const [width, height] = (/^\d+x\d+$/.test(requestedSize) ? requestedSize : FLUID)
    .split("x")
    .map(Number);
  const follow = () => openAddress(address);
  return (
    <Pressable
      role="link"
      aria-label={title}
      {...pressedByEnter(follow)}
      onPress={follow}
      style={{ width, height, maxWidth: "100%" }}
    >
      <Image
        source={{ uri: `${image}&ratio=${width}/${height}&width=640` }}
        onLoad={onLoaded}
        onError={() => onFailed(new Error("There is no ad for this slot"))}
        style={StyleSheet.absoluteFill}
      />
      <Text style={styles.title}>{title}</Text>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  title: {
    margin: 8,
    paddingHorizontal: 8,
    paddingVertical: 4,
    alignSelf: "flex-start",
    fontSize: 16,
    color: "#ffffff",
    backgroundColor: "#222222",
  },
});
