import { type ComponentProps, type ReactNode, type Ref, useImperativeHandle, useRef } from "react";
import { StyleSheet, View } from "react-native";
import { List, type ListHandle } from "@/design/components/List/List";
import { useTheme } from "@/design/theme/useTheme";
import type { BottomTab } from "@/navigation/model/tabs";
import { useScrollToTopBehaviour } from "@/navigation/useScrollToTopBehaviour";
import { PlaceContext } from "../ArticleCellParts/PlaceContext";
import { useKeepPlace } from "./useKeepPlace";

export type FeedListHandle = { scrollToStart: () => void };

type FeedListProps<Row> = Omit<
  ComponentProps<typeof List<Row>>,
  "ref" | "style" | "ListHeaderComponent"
> & {
  ref?: Ref<FeedListHandle>;
  /** The section whose tab leads from the top of the list to its first page. */
  section?: BottomTab;
  header?: ReactNode;
  /** In place of the theme's. */
  backgroundColor?: string;
};

/** A list of teasers that fills its page and keeps the reader's place, also when the device turns. */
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
    // Once the rows that came with the same press are there.
    scrollToStart: () => {
      requestAnimationFrame(() => list.current?.scrollToOffset({ offset: 0, animated: false }));
    },
  }));

  return (
    <View ref={frame} style={styles.fill}>
      <PlaceContext value={text}>
        <List
          // All rows stay, so that none has to load again on the way back.
          windowSize={Math.max(rest.data?.length ?? 0, 1)}
          showsVerticalScrollIndicator={false}
          {...rest}
          ref={list}
          // Only over an opaque ground browsers scroll without drawing anew.
          style={{ backgroundColor: backgroundColor ?? screen }}
          ListHeaderComponent={<View ref={start}>{header}</View>}
          onScroll={(event) => {
            offset.current = event.nativeEvent.contentOffset.y;
            keepPlace();
            onScroll?.(event);
          }}
        />
      </PlaceContext>
    </View>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
