import { StyleSheet, View, type ViewProps } from "react-native";
import { Touchable, type TouchableProps } from "@/platform/views/touchable";
import { Metrics } from "../../metrics";
import { shadow } from "../../shadow";
import { useTheme } from "../../theme/useTheme";

type CardProps = ViewProps & Pick<TouchableProps, "href" | "onPress"> & { disableShadow?: boolean };

export function Card({ onPress, disableShadow, style, ...rest }: CardProps) {
  const { cardBackground, cardBorder, cardShadow } = useTheme().mainTheme.colors;
  const look = [
    styles.card,
    !disableShadow && shadow,
    { backgroundColor: cardBackground, borderColor: cardBorder, shadowColor: cardShadow },
    style,
  ];
  if (!onPress) return <View {...rest} style={look} />;
  return <Touchable role="button" {...rest} onPress={onPress} pressedOpacity={0.5} style={look} />;
}

const { borderRadius, borderWidth, padding, minHeight } = Metrics.card;

const styles = StyleSheet.create({
  card: { justifyContent: "center", borderRadius, borderWidth, padding, minHeight },
});
