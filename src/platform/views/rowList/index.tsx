import {
  type ComponentType,
  createElement,
  isValidElement,
  memo,
  type ReactNode,
  startTransition,
  useEffect,
  useEffectEvent,
  useImperativeHandle,
  useRef,
  useState,
} from "react";
import { ScrollView, StyleSheet, View, type ViewStyle } from "react-native";
import { whenAtRest } from "../../browser/idle";
import type { RowListProps } from "./types";

export type { RowListHandle, RowListProps } from "./types";

const FIRST_ROWS = 10;
/** More at once would be felt while the reader scrolls. */
const ROWS_AT_ONCE = 2;
const ROWS_AT_REST = 3;
/** How far below the reader rows join at once, and how far while the page is at rest; in windows. */
const NEAR = 1.5;
const AHEAD = 12;
/** Milliseconds that a page which has just come into sight, and what the reader does there, go first. */
const PAUSE = 100;
const END_IS_NEAR = 2;
/** How many windows the pictures fill that come ahead of the reader while the page is at rest. */
const PICTURES_AHEAD = 3;

/**
 * A long list. Rows that have been drawn stay, as browsers scroll them without any script; further
 * ones join below while the reader rests.
 */
export function RowList<T>({
  ref,
  data,
  keys,
  renderItem,
  numColumns = 1,
  columnWrapperStyle,
  initialNumToRender = FIRST_ROWS,
  ListHeaderComponent,
  ListFooterComponent,
  ListEmptyComponent,
  ItemSeparatorComponent,
  onEndReached,
  onEndReachedThreshold,
  contentContainerStyle,
  // For devices only.
  maxToRenderPerBatch: _maxToRenderPerBatch,
  windowSize: _windowSize,
  removeClippedSubviews: _removeClippedSubviews,
  maintainVisibleContentPosition: _maintainVisibleContentPosition,
  ...scrollProps
}: RowListProps<T>) {
  const scroller = useRef<ScrollView>(null);
  const rowsEnd = useRef<View>(null);
  const end = useRef<View>(null);
  const [grown, setDrawn] = useState(0);
  const drawn = Math.max(grown, initialNumToRender);
  const count = data?.length ?? 0;
  const [known, setKnown] = useState(keys);
  if (keys !== known) {
    setKnown(keys);
    // New rows at the top must not unmount the last rendered row.
    const place = keys.indexOf(known[Math.min(drawn, known.length) - 1], drawn);
    if (place >= 0) setDrawn(place + 1);
  }
  const isWhole = drawn >= count;

  useImperativeHandle(ref, () => ({
    scrollToOffset: ({ offset, animated }) => scroller.current?.scrollTo({ y: offset, animated }),
  }));

  useEffect(() => {
    if (isWhole) return undefined;
    const drawMore = (rows: number) => startTransition(() => setDrawn(drawn + rows));
    let timer: ReturnType<typeof setTimeout>;
    let cancel: (() => void) | undefined;
    const stopNear = watchReach(scroller, rowsEnd, NEAR, () => drawMore(ROWS_AT_ONCE));
    const stopAhead = watchReach(scroller, rowsEnd, AHEAD, (hasCome) => {
      const isNew = hasCome || drawn === initialNumToRender;
      timer = setTimeout(
        () => {
          cancel = whenAtRest(() => drawMore(ROWS_AT_REST));
        },
        isNew ? PAUSE : 0,
      );
    });
    return () => {
      stopNear();
      stopAhead();
      clearTimeout(timer);
      cancel?.();
    };
  }, [drawn, isWhole, initialNumToRender]);

  // biome-ignore lint/correctness/useExhaustiveDependencies: new rows bring new pictures.
  useEffect(() => {
    const list = scroller.current as unknown as HTMLElement;
    let cancel: (() => void) | undefined;
    const load = () => {
      cancel?.();
      cancel = whenAtRest(() => loadPictures(list));
    };
    load();
    list.addEventListener("scrollend", load);
    return () => {
      list.removeEventListener("scrollend", load);
      cancel?.();
    };
  }, [drawn, count]);

  const reachEnd = useEffectEvent(() => onEndReached?.({ distanceFromEnd: 0 }));
  const isEndAwaited = Boolean(onEndReached) && isWhole && count > 0;
  useEffect(
    () =>
      isEndAwaited && count
        ? watchReach(scroller, end, onEndReachedThreshold ?? END_IS_NEAR, () => reachEnd())
        : undefined,
    [isEndAwaited, count, onEndReachedThreshold],
  );

  return (
    <ScrollView
      scrollEventThrottle={1}
      {...scrollProps}
      ref={scroller}
      // What stands in an empty list may fill it.
      contentContainerStyle={[count ? stacked : null, contentContainerStyle]}
    >
      {ListHeaderComponent && <View>{draw(ListHeaderComponent)}</View>}
      {Array.from({ length: Math.ceil(Math.min(drawn, count) / numColumns) }, (_, line) => {
        const start = line * numColumns;
        const cells = Array.from({ length: Math.min(numColumns, count - start) }, (_, column) => {
          const item = (data as ArrayLike<T>)[start + column];
          const key = keys[start + column];
          return <Cell key={key} item={item} index={start + column} draw={renderItem} />;
        });
        return (
          <div key={cells[0].key} style={column}>
            {numColumns > 1 ? (
              <View style={[styles.line, columnWrapperStyle]}>{cells}</View>
            ) : (
              cells
            )}
            {ItemSeparatorComponent && start + numColumns < count && <ItemSeparatorComponent />}
          </div>
        );
      })}
      {!count && draw(ListEmptyComponent)}
      <View ref={rowsEnd} style={styles.mark} />
      {ListFooterComponent && <View>{draw(ListFooterComponent)}</View>}
      <View ref={end} style={styles.mark} />
    </ScrollView>
  );
}

type CellProps<T> = { item: T; index: number; draw: RowListProps<T>["renderItem"] };

/** Rows that are already mounted do not render again when others are added. */
const Cell = memo(<T,>({ item, index, draw: drawCell }: CellProps<T>) =>
  drawCell({ item, index }),
) as <T>(props: CellProps<T>) => ReactNode;

const draw = (part: ComponentType | ReactNode): ReactNode =>
  !part || isValidElement(part) ? part : createElement(part as ComponentType);

/**
 * Calls each time that the reader comes so near to the mark, in heights of the list, or is there at
 * once. Nothing is near in a list that another screen covers.
 */
function watchReach(
  scroller: React.RefObject<ScrollView | null>,
  mark: React.RefObject<View | null>,
  heights: number,
  reach: (hasCome: boolean) => void,
): () => void {
  let wasAway = false;
  const observer = new IntersectionObserver(
    (entries) => {
      if (entries[entries.length - 1].isIntersecting) reach(wasAway);
      else wasAway = true;
    },
    {
      root: scroller.current as unknown as Element,
      // A mark that the reader has already scrolled past still counts as reached.
      rootMargin: `1000000px 0px ${heights * 100}%`,
    },
  );
  observer.observe(mark.current as unknown as Element);
  return () => observer.disconnect();
}

/** A picture that comes while the page scrolls costs it a frame: the next ones come before. */
function loadPictures(list: HTMLElement): void {
  const { top, right, width, height } = list.getBoundingClientRect();
  let room = PICTURES_AHEAD * width * height;
  for (const picture of list.querySelectorAll("img")) {
    const box = picture.getBoundingClientRect();
    if (box.bottom < top || box.left >= right) continue;
    room -= box.width * box.height;
    if (room < 0) return;
    if (box.height) picture.loading = "eager";
  }
}

/**
 * Browsers measure all rows of a flexible column again for each one that joins it. In place of that
 * the rows just stand below each other, which knows no `gap`.
 */
const stacked = { display: "block" } as unknown as ViewStyle;
const column = { display: "flex", flexDirection: "column" } as const;
const styles = StyleSheet.create({
  line: { flexDirection: "row" },
  // Takes no room, nor a gap.
  mark: { position: "absolute" },
});
