import {
  type ComponentProps,
  memo,
  startTransition,
  useDeferredValue,
  useRef,
  useState,
} from "react";
import type { ViewStyle } from "react-native";
import { List, type ListHandle } from "@/design/components/List/List";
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

/** Milliseconds without scrolling after which the list counts as at rest. */
const REST = 400;

/**
 * Issues that change places with every quote, while the reader stays at the same height. As long as
 * the list moves it keeps what it shows: new quotes would cost frames, and nobody reads them.
 */
export function QuoteList(props: QuoteListProps) {
  const [isMoving, setMoving] = useState(false);
  // A reader who begins to scroll while new quotes are drawn ends that: here, as `Quotes` would go on.
  const data = useDeferredValue(props.data);
  return <Quotes {...props} data={data} isMoving={isMoving} onMove={setMoving} />;
}

type QuotesProps = QuoteListProps & { isMoving: boolean; onMove: (isMoving: boolean) => void };

const Quotes = memo(
  function Quotes({ section, data, isMoving: _isMoving, onMove, ...rest }: QuotesProps) {
    const { screen } = useTheme().mainTheme.colors;
    const list = useRef<ListHandle>(null);
    const offset = useRef(0);
    useScrollToTopBehaviour(section, list, offset);

    // It ends also when another screen covers the list meanwhile.
    const pause = useRef<ReturnType<typeof setTimeout>>(undefined);
    return (
      <List
        {...rest}
        data={data}
        ref={list}
        keyExtractor={({ urn }) => urn}
        maintainVisibleContentPosition={undefined}
        onScroll={({ nativeEvent }) => {
          offset.current = nativeEvent.contentOffset.y;
          if (!pause.current) onMove(true);
          clearTimeout(pause.current);
          pause.current = setTimeout(() => {
            pause.current = undefined;
            startTransition(() => onMove(false));
          }, REST);
        }}
        // Only over an opaque ground browsers scroll without drawing anew.
        style={[{ backgroundColor: screen }, keepsHeight]}
      />
    );
  },
  (_shown, { isMoving }) => isMoving,
);
