import { Switch, type SwitchProps } from "react-native";
import { Colors } from "../../theme/colors";
import { useTheme } from "../../theme/useTheme";

// react-native-web's Switch uses a separate thumb colour while it is on.
const THUMB = { thumbColor: Colors.white, activeThumbColor: Colors.white };

type ToggleProps = Pick<SwitchProps, "value" | "onValueChange" | "aria-label" | "testID">;

export function Toggle(props: ToggleProps) {
  const { primaryUiElement, grayIcon } = useTheme().mainTheme.colors;
  return <Switch {...props} {...THUMB} trackColor={{ true: primaryUiElement, false: grayIcon }} />;
}
