import type { StyleProp, ViewStyle } from "react-native";
import { Colors } from "@/design/theme/colors";
import { Label } from "./Label";

type SponsoredContentLabelProps = { labelText?: string; style?: StyleProp<ViewStyle> };

export function SponsoredContentLabel({ labelText, style }: SponsoredContentLabelProps) {
  if (!labelText) return null;
  const { sponsoredLabel: badgeColor, white: badgeTextColor } = Colors;
  return <Label label={{ labelText, badgeColor, badgeTextColor }} style={style} />;
}
