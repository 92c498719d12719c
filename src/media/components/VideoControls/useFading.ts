import { useEffect, useEffectEvent, useState } from "react";
import { Animated } from "react-native";
import { hasNativeDriver } from "@/platform/views/animation";
import type { VideoPlayer } from "@/platform/views/video";
import { listenTo } from "@/platform/views/video/listenTo";

/** Milliseconds after the last touch until the controls leave the picture free. */
const REST = 4000;
const FADE = 200;

/** Whether the controls of a playing video show; `stay` keeps them for another while. */
export function useFading(player: VideoPlayer) {
  const [isShown, setShown] = useState(true);
  const [isPlaying, setPlaying] = useState(!player.paused);
  const [touches, setTouches] = useState(0);
  const [opacity] = useState(() => new Animated.Value(1));

  const update = useEffectEvent(() => {
    setPlaying(!player.paused);
    setShown(true);
  });
  useEffect(() => listenTo(player, { play: update, pause: update, ended: update }), [player]);

  // biome-ignore lint/correctness/useExhaustiveDependencies: each touch begins a new while
  useEffect(() => {
    if (!isPlaying || !isShown) return;
    const timer = setTimeout(() => setShown(false), REST);
    return () => clearTimeout(timer);
  }, [isPlaying, isShown, touches]);

  useEffect(() => {
    const animation = Animated.timing(opacity, {
      toValue: isShown ? 1 : 0,
      duration: FADE,
      useNativeDriver: hasNativeDriver,
    });
    animation.start();
    return () => animation.stop();
  }, [isShown, opacity]);

  return {
    isShown,
    opacity,
    hide: () => setShown(false),
    stay: () => {
      setShown(true);
      setTouches((count) => count + 1);
    },
  };
}
