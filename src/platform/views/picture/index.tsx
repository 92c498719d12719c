import type { CSSProperties } from "react";
import { StyleSheet } from "react-native";
import { isAtRest, whenAtRest } from "../../browser/idle";
import type { PictureProps } from "./types";

/** Pictures that the browser had at hand when they were put on the page. */
const atHand = new WeakSet<HTMLImageElement>();
const noteAtHand = (picture: HTMLImageElement | null) => {
  if (picture?.complete) atHand.add(picture);
};

/** The browser draws by itself: the package for devices costs frames while a page scrolls. */
export function Picture({
  source,
  alt,
  fit = "cover",
  fade = 0,
  blurRadius,
  onLoad,
  onError,
  style,
}: PictureProps) {
  return (
    <img
      ref={noteAtHand}
      // What comes with the app is an object with its address.
      src={typeof source === "string" ? source : (source as unknown as { uri: string }).uri}
      alt={alt}
      loading="lazy"
      // A mouse that drags a row of cards would carry off the picture instead.
      draggable={false}
      onLoad={({ currentTarget }) => {
        if (fade && isAtRest() && !atHand.has(currentTarget)) fadeIn(currentTarget, fade);
        if (onLoad) whenAtRest(onLoad);
      }}
      onError={onError}
      style={{
        position: "absolute",
        width: "100%",
        height: "100%",
        objectFit: fit,
        filter: blurRadius ? `blur(${blurRadius}px)` : undefined,
        ...(StyleSheet.flatten(style) as CSSProperties),
      }}
    />
  );
}

/** Resolves once the picture is there to be drawn. */
export const fetchPicture = (address: string): Promise<unknown> =>
  new Promise((resolve, reject) => {
    const picture = new Image();
    picture.onload = resolve;
    picture.onerror = reject;
    picture.src = address;
  });

/** Pictures come long before they are scrolled into sight, and each fade costs frames. */
function fadeIn(picture: HTMLImageElement, duration: number): void {
  const { top, bottom } = picture.getBoundingClientRect();
  if (bottom > 0 && top < window.innerHeight) picture.animate({ opacity: [0, 1] }, duration);
}
