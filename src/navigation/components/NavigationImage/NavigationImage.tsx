import type { StyleProp, ViewStyle } from "react-native";
import { ifIos } from "@/core/config/buildConfig";
import { Icon } from "@/design/components/Icon/Icon";
import { spoken } from "@/design/texts/spoken";
import { Colors } from "@/design/theme/colors";
import { type IconName, Icons } from "@/design/theme/icons";
import { Touchable } from "@/platform/views/touchable";

type NavigationImageProps = {
  icon?: IconName;
  onPress?: () => void;
  iconStyle?: StyleProp<ViewStyle>;
};

/** The white icon in a header that leaves a screen. Without `onPress` it is a picture only. */
export function NavigationImage({
  icon = ifIos(Icons.Close, Icons.ArrowLeft),
  onPress,
  iconStyle,
}: NavigationImageProps) {
  const image = <Icon name={icon} color={Colors.white} />;
  if (!onPress) return image;
  return (
    <Touchable
      role="button"
      aria-label={spoken(icon === Icons.ArrowLeft ? "back" : "close")}
      onPress={onPress}
      style={iconStyle}
    >
      {image}
    </Touchable>
  );
}

export { NavigationImage as BackButton };
