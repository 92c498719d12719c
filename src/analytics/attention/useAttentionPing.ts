import { useIsFocused } from "@react-navigation/native";
import { useRef } from "react";
import {
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  useWindowDimensions,
} from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { SnowplowPage } from "../model/pages";
import type { AttentionPing } from "../state/trackingActions";
import { useAttentionTimer } from "./useAttentionTimer";

export type TrackAttentionTime = (data: AttentionPing, page: SnowplowPage, urn?: string) => void;

type Reading = {
  /** The page is the one in sight on its screen. */
  isActive: boolean;
  /** What is read; another record starts a new count. */
  record?: { readonly urn: string };
  track?: TrackAttentionTime;
  /** What kind of page it is. */
  page?: SnowplowPage;
};

/** How far the visible part reaches down the content, in percent. */
export function getScrollPercentage(offset: number, visible: number, content: number): number {
  return offset === 0 ? 0 : Math.min(100, (100 * (visible + offset)) / content);
}

/** Reports every five seconds that the reader is reading, and how far; gives the list's handler. */
export function useAttentionPing({
  isActive,
  record,
  track,
  page = SnowplowPage.NEWS_ARTICLE,
}: Reading) {
  const insets = useSafeAreaInsets();
  const visible = useWindowDimensions().height - insets.top - insets.bottom;
  const scroll = useRef({ offset: 0, content: 0 });

  // A page that another screen covers is not read.
  const isScreenFocused = useIsFocused();
  useAttentionTimer(isActive && isScreenFocused, record, (attention) => {
    const { offset, content } = scroll.current;
    const scrollPosPct = getScrollPercentage(offset, visible, content);
    track?.({ ...attention, scrollPosPct }, page, record?.urn);
  });

  return ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    scroll.current = {
      offset: nativeEvent.contentOffset.y,
      // Pictures that arrive later don't count.
      content: scroll.current.content || nativeEvent.contentSize.height,
    };
  };
}
