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
  /**
   * The app section that contains the quote list. Pressing that section's tab scrolls the list to
   * the top.
   */
  section: BottomTab;
};

/**
 * Turns off the browser's scroll anchoring, which would scroll along with a row when the quote list
 * is re-sorted.
 */
const keepsHeight = { overflowAnchor: "none" } as ViewStyle;

/** Milliseconds without scrolling after which the quote list counts as at rest. */
const REST = 400;

/**
 * Lists quotes that are re-sorted on every update, and keeps the scroll offset. Updates are held
 * back during scrolling, because rendering them would drop frames.
 */
export function QuoteList(props: QuoteListProps) {
  const [isMoving, setMoving] = useState(false);
  // `useDeferredValue` lets scrolling interrupt the render of new quotes. It is called in this
  // wrapper because `memo` on `Quotes` cannot block a render that a hook inside `Quotes` causes.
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

    // The timer that marks the end of scrolling. It fires even if another screen has covered the
    // quote list.
    const pause = useRef<ReturnType<typeof setTimeout>>(undefined);
    return (
      <List
        {...rest}
        data={data}
        ref={list}
        keyExtractor={({ urn }) => urn}
        keepsPlace={false}
        onScroll={({ nativeEvent }) => {
          offset.current = nativeEvent.contentOffset.y;
          if (!pause.current) onMove(true);
          clearTimeout(pause.current);
          pause.current = setTimeout(() => {
            pause.current = undefined;
            startTransition(() => onMove(false));
          }, REST);
        }}
        // Without an opaque background, browsers repaint the quote list on every scroll frame.
        style={[{ backgroundColor: screen }, keepsHeight]}
      />
    );
  },
  (_shown, { isMoving }) => isMoving,
);
