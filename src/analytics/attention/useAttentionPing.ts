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
  /**
   * Whether the page whose reading time is measured is currently visible, for screens with several
   * pages.
   */
  isActive: boolean;
  /**
   * The content that is being read. The reading time restarts from zero when the content changes.
   */
  record?: { readonly urn: string };
  track?: TrackAttentionTime;
  /** The page that the analytics events for reading time are attributed to. */
  page?: SnowplowPage;
};

/** Returns how far down the content the viewport reaches, in percent. */
export function getScrollPercentage(offset: number, visible: number, content: number): number {
  return offset === 0 ? 0 : Math.min(100, (100 * (visible + offset)) / content);
}

/** Reports reading time and scroll depth every five seconds. Returns the list's scroll handler. */
export function useAttentionPing({
  isActive,
  record,
  track,
  page = SnowplowPage.NEWS_ARTICLE,
}: Reading) {
  const insets = useSafeAreaInsets();
  const visible = useWindowDimensions().height - insets.top - insets.bottom;
  const scroll = useRef({ offset: 0, content: 0 });

  // No reading time is counted for a page that is covered by another screen.
  const isScreenFocused = useIsFocused();
  useAttentionTimer(isActive && isScreenFocused, record, (attention) => {
    const { offset, content } = scroll.current;
    const scrollPosPct = getScrollPercentage(offset, visible, content);
    track?.({ ...attention, scrollPosPct }, page, record?.urn);
  });

  return ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    scroll.current = {
      offset: nativeEvent.contentOffset.y,
      // Scroll depth uses the first measured content height, so images that load later do not
      // change it.
      content: scroll.current.content || nativeEvent.contentSize.height,
    };
  };
}
