import { Animated, StyleSheet } from "react-native";
import { usePulse } from "@/design/hooks/usePulse";
import { Colors } from "@/design/theme/colors";

export const LiveDot = () => <Animated.View style={[styles.dot, { opacity: usePulse(0, 750) }]} />;

const styles = StyleSheet.create({
  dot: { width: 6, height: 6, borderRadius: 3, backgroundColor: Colors.white },
});
