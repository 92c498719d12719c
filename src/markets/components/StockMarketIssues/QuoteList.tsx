import { type ComponentProps, useDeferredValue, useRef } from "react";
import type { FlatList, ViewStyle } from "react-native";
import { List } from "@/design/components/List/List";
import { useTheme } from "@/design/theme/useTheme";
import type { BottomTab } from "@/navigation/model/tabs";
import { useScrollToTopBehaviour } from "@/navigation/useScrollToTopBehaviour";
import type { IssueValue } from "../../model/IssueValue";

type QuoteListProps = Omit<
  ComponentProps<typeof List<IssueValue>>,
  "ref" | "style" | "keyExtractor" | "onScroll"
> & {
  /** The section whose tab leads back to the top of the list. */
  section: BottomTab;
};

/** Browsers, like lists, follow the row that the reader sees when others come above it. */
const keepsHeight = { overflowAnchor: "none" } as ViewStyle;

/** Issues that change places with every quote, while the reader stays at the same height. */
export function QuoteList({ section, data, ...rest }: QuoteListProps) {
  const { screen } = useTheme().mainTheme.colors;
  const list = useRef<FlatList<IssueValue>>(null);
  const offset = useRef(0);
  useScrollToTopBehaviour(section, list, offset);
  // New quotes may come while the reader scrolls: they are drawn in the pauses.
  const settledData = useDeferredValue(data);
  return (
    <List
      {...rest}
      data={settledData}
      ref={list}
      keyExtractor={({ urn }) => urn}
      maintainVisibleContentPosition={undefined}
      onScroll={({ nativeEvent }) => {
        offset.current = nativeEvent.contentOffset.y;
      }}
      // Only over an opaque ground browsers scroll without drawing anew.
      style={[{ backgroundColor: screen }, keepsHeight]}
    />
  );
}
