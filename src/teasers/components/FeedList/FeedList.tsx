import { type ComponentProps, type ReactNode, type Ref, useImperativeHandle, useRef } from "react";
import { StyleSheet, View } from "react-native";
import { List, type ListHandle } from "@/design/components/List/List";
import { useTheme } from "@/design/theme/useTheme";
import type { BottomTab } from "@/navigation/model/tabs";
import { useScrollToTopBehaviour } from "@/navigation/useScrollToTopBehaviour";
import { ScrollAnchorContext } from "../ArticleCellParts/ScrollAnchorContext";
import { useKeepPlace } from "./useKeepPlace";

export type FeedListHandle = { scrollToStart: () => void };

type FeedListProps<Row> = Omit<
  ComponentProps<typeof List<Row>>,
  "ref" | "style" | "ListHeaderComponent"
> & {
  ref?: Ref<FeedListHandle>;
  /**
   * The bottom navigation tab that contains this news feed. Pressing that tab while the feed is
   * already scrolled to the top opens the tab's first screen.
   */
  section?: BottomTab;
  header?: ReactNode;
  /** Overrides the theme's background colour. */
  backgroundColor?: string;
};

/** A full-screen list of teasers that keeps its scroll position when the device rotates. */
export function FeedList<Row>({
  ref,
  section,
  header,
  backgroundColor,
  onScroll,
  ...rest
}: FeedListProps<Row>) {
  const { screen } = useTheme().mainTheme.colors;
  const list = useRef<ListHandle>(null);
  const offset = useRef(0);
  const { frame, start, text, onScroll: keepPlace } = useKeepPlace(list);
  useScrollToTopBehaviour(section, list, offset);
  useImperativeHandle(ref, () => ({
    // The feed waits one frame before scrolling to the top, so that new rows render first.
    scrollToStart: () => {
      requestAnimationFrame(() => list.current?.scrollToOffset({ offset: 0, animated: false }));
    },
  }));

  return (
    <View ref={frame} style={styles.fill}>
      <ScrollAnchorContext value={text}>
        <List
          // All rows of the feed stay mounted, so that none reloads when the reader scrolls back.
          windowSize={Math.max(rest.data?.length ?? 0, 1)}
          showsVerticalScrollIndicator={false}
          {...rest}
          ref={list}
          // An opaque background lets browsers scroll the list without repainting it.
          style={{ backgroundColor: backgroundColor ?? screen }}
          ListHeaderComponent={<View ref={start}>{header}</View>}
          onScroll={(event) => {
            offset.current = event.nativeEvent.contentOffset.y;
            keepPlace();
            onScroll?.(event);
          }}
        />
      </ScrollAnchorContext>
    </View>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
