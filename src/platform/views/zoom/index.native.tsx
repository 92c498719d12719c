import { useEffect } from "react";
import { StyleSheet } from "react-native";
import { Gesture, GestureDetector, GestureHandlerRootView } from "react-native-gesture-handler";
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from "react-native-reanimated";
import { scheduleOnRN } from "react-native-worklets";
import type { ZoomViewProps } from "./types";
import {
  DOUBLE_TAP_ZOOM,
  keepInside,
  MIN_ZOOM,
  WHOLE,
  type ZoomPlace,
  zoomAround,
} from "./zoomPlace";

const MOVE = { duration: 200 };

/** A zoomable view whose gestures run on the UI thread. */
export function ZoomView({ zoom, onZoom, aspectRatio, children }: ZoomViewProps) {
  const place = useSharedValue<ZoomPlace>({ ...WHOLE, zoom });
  const start = useSharedValue(WHOLE);
  const frame = useSharedValue({ width: 0, height: 0 });

  useEffect(() => {
    if (place.get().zoom !== zoom) place.set(withTiming({ ...WHOLE, zoom }, MOVE));
  }, [zoom, place]);

  const fromMiddle = (x: number, y: number) => {
    "worklet";
    const { width, height } = frame.get();
    return { x: x - width / 2, y: y - height / 2 };
  };
  const pinch = Gesture.Pinch()
    .onStart(() => start.set(place.get()))
    .onUpdate(({ scale, focalX, focalY }) => {
      const from = start.get();
      place.set(
        zoomAround(from, from.zoom * scale, fromMiddle(focalX, focalY), {
          ...frame.get(),
          aspectRatio,
        }),
      );
    })
    .onEnd(() => scheduleOnRN(onZoom, place.get().zoom));
  const pan = Gesture.Pan()
    .enabled(zoom > MIN_ZOOM)
    .onStart(() => start.set(place.get()))
    .onUpdate(({ translationX, translationY }) => {
      const { x, y } = start.get();
      const moved = { zoom: place.get().zoom, x: x + translationX, y: y + translationY };
      place.set(keepInside(moved, { ...frame.get(), aspectRatio }));
    });
  const doubleTap = Gesture.Tap()
    .numberOfTaps(2)
    .onEnd(({ x, y }) => {
      const next = place.get().zoom > MIN_ZOOM ? MIN_ZOOM : DOUBLE_TAP_ZOOM;
      place.set(
        withTiming(
          zoomAround(place.get(), next, fromMiddle(x, y), { ...frame.get(), aspectRatio }),
          MOVE,
        ),
      );
      scheduleOnRN(onZoom, next);
    });

  const look = useAnimatedStyle(() => {
    const { x, y, zoom: scale } = place.get();
    return { transform: [{ translateX: x }, { translateY: y }, { scale }] };
  });
  return (
    <GestureHandlerRootView
      style={styles.frame}
      onLayout={({ nativeEvent }) => frame.set(nativeEvent.layout)}
    >
      <GestureDetector gesture={Gesture.Simultaneous(pinch, pan, doubleTap)}>
        <Animated.View style={[StyleSheet.absoluteFill, look]}>{children}</Animated.View>
      </GestureDetector>
    </GestureHandlerRootView>
  );
}

const styles = StyleSheet.create({ frame: { ...StyleSheet.absoluteFill, overflow: "hidden" } });
