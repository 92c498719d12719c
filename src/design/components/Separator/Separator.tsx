import { type StyleProp, View, type ViewStyle } from "react-native";
import { Metrics } from "../../metrics";
import { useTheme } from "../../theme/useTheme";

type SeparatorProps = { top?: number; bottom?: number; style?: StyleProp<ViewStyle> };

export function Separator({
  top = Metrics.baseMargin,
  bottom = Metrics.margins.base,
  style,
}: SeparatorProps) {
  const { separator } = useTheme().mainTheme.colors;
  const line = {
    marginTop: top,
    marginBottom: bottom,
    borderBottomWidth: 1,
    borderBottomColor: separator,
  };
  return <View style={[line, style]} />;
}
