import { useEffect, useEffectEvent, useRef, useState } from "react";
import {
  Animated,
  type GestureResponderEvent,
  PanResponder,
  View,
  type ViewStyle,
} from "react-native";
import type { CardStripProps } from "./CardStripProps";
import { decidePages, SPRING, targetOffset } from "./cardSwipe";
import { releaseSpeed, type Step } from "./releaseSpeed";

/** Sideways travel that takes the touch from the list around. */
const ACTIVATION = 10;

// The page around keeps vertical swipes.
const strip = { touchAction: "pan-y", overflow: "hidden", userSelect: "none" } as ViewStyle;

/** A row that follows the finger and comes to rest on a card. */
export function CardStrip({ index, onPageChange, style, children, ...sizes }: CardStripProps) {
  const { last, cardWidth, spacing, width } = sizes;
  const [offset] = useState(() => new Animated.Value(0));
  const state = useRef({ index, sizes, onPageChange, start: 0, hasDragged: false });

  useEffect(() => {
    const { current } = state;
    const hasMoved = current.index !== index;
    const isResized = current.sizes.width !== width || current.sizes.cardWidth !== cardWidth;
    current.index = index;
    current.sizes = { last, cardWidth, spacing, width };
    const target = targetOffset(index, current.sizes);
    if (isResized) offset.setValue(target);
    else if (hasMoved) spring(offset, target, 0);
  }, [index, last, cardWidth, spacing, width, offset]);
  useEffect(() => {
    state.current.onPageChange = onPageChange;
  });

  const [pan] = useState(() => {
    // From the touch on, while the strip itself moves only from where it takes over.
    let steps: Step[] = [];
    const follow = ({ nativeEvent }: GestureResponderEvent) => {
      steps.push({ x: nativeEvent.pageX, time: nativeEvent.timestamp });
    };
    const release = ({ nativeEvent }: GestureResponderEvent) => {
      const { current } = state;
      const velocity = releaseSpeed(steps, nativeEvent.timestamp);
      const travel = steps[steps.length - 1].x - steps[0].x;
      const pages = decidePages(current.index, current.sizes, travel, velocity);
      current.index = pages.at(-1) ?? current.index;
      spring(offset, targetOffset(current.index, current.sizes), velocity);
      if (pages.length) requestAnimationFrame(() => pages.forEach(current.onPageChange));
    };
    return PanResponder.create({
      onStartShouldSetPanResponderCapture: (event) => {
        steps = [];
        follow(event);
        return false;
      },
      onMoveShouldSetPanResponder: (event, { dx, dy }) => {
        follow(event);
        return Math.abs(dx) > ACTIVATION && Math.abs(dx) > Math.abs(dy);
      },
      onPanResponderGrant: () => {
        state.current.hasDragged = true;
        offset.stopAnimation((value) => {
          state.current.start = value;
        });
      },
      onPanResponderMove: (event, { dx }) => {
        follow(event);
        offset.setValue(state.current.start + dx);
      },
      onPanResponderRelease: release,
      onPanResponderTerminate: release,
      onPanResponderTerminationRequest: () => false,
    });
  });

  // The browser scrolls to a card that gets the focus or is searched for: the strip goes there.
  const frame = useRef<View>(null);
  const showScrolled = useEffectEvent((scroller: HTMLElement) => {
    const scrolled = scroller.scrollLeft;
    if (!scrolled) return;
    scroller.scrollLeft = 0;
    const position = scrolled - targetOffset(index, sizes);
    onPageChange(Math.min(Math.ceil(position / (cardWidth + spacing)), last));
  });
  // It cannot scroll back to a card that has left at the start.
  const showFocused = useEffectEvent((scroller: HTMLElement, card: Element) => {
    const { left, right } = card.getBoundingClientRect();
    const edge = scroller.getBoundingClientRect().left;
    if (right > edge) return;
    const position = left - edge - targetOffset(index, sizes);
    onPageChange(Math.max(Math.floor(position / (cardWidth + spacing)), 0));
  });
  useEffect(() => {
    const scroller = frame.current as unknown as HTMLElement;
    const onFocus = ({ target }: FocusEvent) => showFocused(scroller, target as Element);
    const onScroll = () => showScrolled(scroller);
    const onPointerDown = () => {
      state.current.hasDragged = false;
    };
    // The end of a drag with the mouse is a click on the card under it.
    const onClick = (event: MouseEvent) => {
      if (state.current.hasDragged) event.stopPropagation();
    };
    scroller.addEventListener("scroll", onScroll);
    scroller.addEventListener("focusin", onFocus);
    scroller.addEventListener("pointerdown", onPointerDown, true);
    scroller.addEventListener("click", onClick, true);
    return () => {
      scroller.removeEventListener("scroll", onScroll);
      scroller.removeEventListener("focusin", onFocus);
      scroller.removeEventListener("pointerdown", onPointerDown, true);
      scroller.removeEventListener("click", onClick, true);
    };
  }, []);

  return (
    <View ref={frame} style={[style, strip]} {...pan.panHandlers}>
      <Animated.View style={{ flexDirection: "row", transform: [{ translateX: offset }] }}>
        {children}
      </Animated.View>
    </View>
  );
}

function spring(offset: Animated.Value, toValue: number, velocity: number): void {
  Animated.spring(offset, { ...SPRING, toValue, velocity, useNativeDriver: false }).start();
}
