import { useEffect, useEffectEvent, useRef, useState } from "react";
import {
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  useWindowDimensions,
} from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { getAppState, onAppStateChange } from "@/platform/appState";
import { SnowplowPage } from "../model/pages";
import type { AttentionPing } from "../state/trackingActions";

const PERIOD = 5;

export type TrackAttentionTime = (data: AttentionPing, page: SnowplowPage, urn?: string) => void;

type Reading = {
  /** The page is the one in sight. */
  isActive: boolean;
  /** What is read; another record starts a new count. */
  record?: { readonly urn: string };
  track?: TrackAttentionTime;
};

/** How far the visible part reaches down the content, in percent. */
export function getScrollPercentage(offset: number, visible: number, content: number): number {
  return offset === 0 ? 0 : Math.min(100, (100 * (visible + offset)) / content);
}

function useIsInBackground(): boolean {
  const [isInBackground, setInBackground] = useState(() => getAppState() === "background");
  useEffect(
    () =>
      onAppStateChange((state) => {
        // "inactive" is a glance away, at a message or a call.
        if (state !== "inactive") setInBackground(state === "background");
      }),
    [],
  );
  return isInBackground;
}

/** Reports every five seconds that the reader is reading, and how far; gives the list's handler. */
export function useAttentionPing({ isActive, record, track }: Reading) {
  const insets = useSafeAreaInsets();
  const visible = useWindowDimensions().height - insets.top - insets.bottom;
  const isInBackground = useIsInBackground();
  const scroll = useRef({ offset: 0, content: 0 });

  const ping = useEffectEvent((at: number, seqNr: number) => {
    const { offset, content } = scroll.current;
    const scrollPosPct = getScrollPercentage(offset, visible, content);
    // The first report comes after two periods and covers both.
    const ar = seqNr === 1 ? 2 * PERIOD : PERIOD;
    track?.({ at, ar, seqNr, scrollPosPct }, SnowplowPage.NEWS_ARTICLE, record?.urn);
  });

  // biome-ignore lint/correctness/useExhaustiveDependencies: a new record starts a new count
  useEffect(() => {
    if (!isActive || isInBackground) return;
    let ticks = 0;
    const timer = setInterval(() => {
      ticks++;
      if (ticks > 1) ping(ticks * PERIOD, ticks - 1);
    }, PERIOD * 1000);
    return () => clearInterval(timer);
  }, [isActive, isInBackground, record]);

  return ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    scroll.current = {
      offset: nativeEvent.contentOffset.y,
      // Pictures that arrive later don't count.
      content: scroll.current.content || nativeEvent.contentSize.height,
    };
  };
}
