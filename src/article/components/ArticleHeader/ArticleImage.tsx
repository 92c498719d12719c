import { useEffect, useState } from "react";
import { Animated } from "react-native";
import { CachedImage } from "@/design/components/CachedImage/CachedImage";
import { Colors } from "@/design/theme/colors";

type ArticleImageProps = {
  source?: string;
  alt?: string;
  height: number;
  fallbackBackgroundColor?: string;
};

const PULSE_MS = 800;

/** An image with a fixed height. A pulsing placeholder is shown until the URL is known. */
export function ArticleImage({ source, alt, height, fallbackBackgroundColor }: ArticleImageProps) {
  const backgroundColor = fallbackBackgroundColor ?? Colors.skeletonColor;
  if (!source) return <PulsingBlock height={height} backgroundColor={backgroundColor} />;
  return (
    <CachedImage
      source={source}
      alt={alt}
      height={height}
      hidePlaceholderImage
      style={{ backgroundColor }}
    />
  );
}

function PulsingBlock(block: { height: number; backgroundColor: string }) {
  const [opacity] = useState(() => new Animated.Value(1));
  useEffect(() => {
    const fade = (toValue: number) =>
      Animated.timing(opacity, { toValue, duration: PULSE_MS, useNativeDriver: true });
    const pulse = Animated.loop(Animated.sequence([fade(0.5), fade(1)]));
    pulse.start();
    return () => pulse.stop();
  }, [opacity]);
  return <Animated.View style={[block, { opacity }]} />;
}
