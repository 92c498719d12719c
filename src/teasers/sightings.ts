import { useNavigation } from "@react-navigation/native";
import { createContext, type RefObject, use, useEffect, useRef, useState } from "react";
import type { View } from "react-native";

/** Milliseconds in sight from which on something counts as seen. */
const SEEN_AFTER = 1000;
/** Milliseconds between two looks while a list scrolls. */
const PAUSE = 100;

/** The share of the list that a part too large for it must take. */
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
  /** Call it whenever something in the frame has moved. */
  look: () => void;
};

/** It is there as a whole, or takes most of the list. */
export function coversMost(part: Box, frame: Box): boolean {
  const height = Math.min(part.bottom, frame.bottom) - Math.max(part.top, frame.top);
  return height > 0 && (height >= part.height || height >= MOST * frame.height);
}

export const SightContext = createContext<Sightings | undefined>(undefined);

/**
 * Tells parts of a list when the reader has seen them. The list's own reports know the places of
 * its rows from before pictures, ads and late blocks moved them, and take a screen that covers the
 * list for scrolling.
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
    /** None while another page is in front: then everything stays as it was. */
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

/** The `ref` of a view, for which the list around it tells whether the reader sees it. */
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
