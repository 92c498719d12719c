import { useNavigation } from "@react-navigation/native";
import { createContext, type RefObject, use, useEffect, useRef, useState } from "react";
import type { View } from "react-native";

/**
 * A list item counts as seen by the reader after it has been visible for this many milliseconds.
 */
const SEEN_AFTER = 1000;
/** The interval in milliseconds between visibility checks while a list scrolls. */
const PAUSE = 100;

/**
 * An element that is partly off screen counts as visible if it fills at least this fraction of the
 * list's viewport height.
 */
const MOST = 0.8;

export type Box = Pick<DOMRect, "top" | "bottom" | "left" | "right" | "width" | "height">;
type Part = {
  view: View;
  isSeen: boolean;
  timer?: ReturnType<typeof setTimeout>;
  onChange: (isSeen: boolean) => void;
};
type Sightings = {
  follow: (view: View, onChange: Part["onChange"]) => () => void;
  /**
   * Rechecks which elements of the list are visible. Call it whenever the list's content has moved.
   */
  look: () => void;
};

/** Returns whether an element is fully visible or covers most of the list's viewport. */
export function coversMost(part: Box, frame: Box): boolean {
  const height = Math.min(part.bottom, frame.bottom) - Math.max(part.top, frame.top);
  return height > 0 && (height >= part.height || height >= MOST * frame.height);
}

export const SightContext = createContext<Sightings | undefined>(undefined);

/**
 * Notifies the elements of a list when the reader has seen them. React Native's viewability
 * callbacks are not used, because they rely on row positions measured before images and ads loaded,
 * and they mistake the opening of another screen for scrolling.
 */
export function useSightings(
  frame: RefObject<View | null>,
  isInSight: (part: Box, frame: Box) => boolean,
): Sightings {
  const { isFocused } = useNavigation();
  const [sightings] = useState<Sightings>(() => {
    const parts = new Set<Part>();
    let isWaiting = false;

    const isVisible = ({ view }: Part, box: Box) => isInSight(view.getBoundingClientRect(), box);
    /**
     * Returns the list's bounds, or undefined while another screen covers it, which pauses the
     * visibility checks.
     */
    const getBox = () => {
      const box = isFocused() ? frame.current?.getBoundingClientRect() : undefined;
      return box?.height ? box : undefined;
    };
    const tell = (part: Part, isSeen: boolean) => {
      part.isSeen = isSeen;
      part.onChange(isSeen);
    };
    const confirm = (part: Part) => {
      part.timer = undefined;
      const box = getBox();
      if (box && isVisible(part, box)) tell(part, true);
    };
    const lookNow = () => {
      isWaiting = false;
      const box = getBox();
      if (!box) return;
      for (const part of parts) {
        if (isVisible(part, box)) {
          if (!part.isSeen) part.timer ??= setTimeout(confirm, SEEN_AFTER, part);
        } else {
          clearTimeout(part.timer);
          part.timer = undefined;
          if (part.isSeen) tell(part, false);
        }
      }
    };
    const look = () => {
      if (!isWaiting) setTimeout(lookNow, PAUSE);
      isWaiting = true;
    };
    return {
      look,
      follow(view, onChange) {
        const part: Part = { view, onChange, isSeen: false };
        parts.add(part);
        look();
        return () => {
          clearTimeout(part.timer);
          parts.delete(part);
        };
      },
    };
  });
  return sightings;
}

/**
 * Returns a ref to attach to a view in a list. `onChange` is called when the reader has seen that
 * view, and again when the view leaves the screen.
 */
export function useSighting(onChange: (isSeen: boolean) => void) {
  const sightings = use(SightContext);
  const latest = useRef(onChange);
  useEffect(() => {
    latest.current = onChange;
  });
  const [ref] = useState(() => (view: View | null) => {
    if (!view) return undefined;
    return sightings?.follow(view, (isSeen) => latest.current(isSeen));
  });
  return ref;
}
