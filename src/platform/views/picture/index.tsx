import type { CSSProperties } from "react";
import { Image as ReactImage, StyleSheet } from "react-native";
import { isAtRest, whenAtRest } from "../../browser/idle";
import type { PictureProps, PictureSize } from "./types";

/** Images that were already in the browser's cache when they were mounted. */
const atHand = new WeakSet<HTMLImageElement>();
const noteAtHand = (picture: HTMLImageElement | null) => {
  if (picture?.complete) atHand.add(picture);
};

/**
 * Renders a plain `<img>`, because the image library used on devices makes browser scrolling
 * stutter.
 */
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
      // The source is either a URL or, for an image bundled with the app, an object with a `uri`.
      src={typeof source === "string" ? source : (source as unknown as { uri: string }).uri}
      alt={alt}
      loading="lazy"
      // A draggable image would keep the reader from dragging a row of cards with the mouse.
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

/** Whether an image must be measured before it is shown. The browser downloads it only once. */
export const isMeasuredFirst = false;

/** Returns an image's natural size. */
export const measurePicture = (address: string) =>
  new Promise<PictureSize>((resolve, reject) => {
    ReactImage.getSize(address, (width, height) => resolve({ width, height }), reject);
  });

/** Resolves once the image has loaded. */
export const fetchPicture = (address: string): Promise<unknown> =>
  new Promise((resolve, reject) => {
    const picture = new Image();
    picture.onload = resolve;
    picture.onerror = reject;
    picture.src = address;
  });

/** Fades in visible images only, because most load off screen and each fade costs frames. */
function fadeIn(picture: HTMLImageElement, duration: number): void {
  const { top, bottom } = picture.getBoundingClientRect();
  if (bottom > 0 && top < window.innerHeight) picture.animate({ opacity: [0, 1] }, duration);
}
