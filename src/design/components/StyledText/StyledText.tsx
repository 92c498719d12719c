import { Text, type TextProps } from "react-native";
import { useSelectable } from "../../hooks/useSelectable";
import type { FontClass } from "../../theme/FontClass";
import { androidHyphenation, hyphenateChildren } from "../../theme/hyphenate";
import { roomForLetters } from "../../theme/roomForLetters";
import { scaleText } from "../../theme/scaleText";
import { crvTextStyles } from "../../theme/textStyles";
import { useTheme } from "../../theme/useTheme";

export type StyledTextProps = TextProps & {
  fontClass?: `${FontClass}`;
  /** This colour overrides the colours of `fontClass` and `style`. */
  color?: string;
};

export function StyledText({
  fontClass,
  style,
  color,
  selectable = true,
  children,
  ...rest
}: StyledTextProps) {
  const { mainTheme } = useTheme();
  const classStyle = fontClass && crvTextStyles(mainTheme)[fontClass];
  const look = scaleText([classStyle, style, color ? { color } : undefined]);
  const words = hyphenateChildren(children, look);
  return (
    <Text
      android_hyphenationFrequency={androidHyphenation(words)}
      {...rest}
      selectable={useSelectable(selectable)}
      style={[look, roomForLetters(look, rest.numberOfLines)]}
    >
      {words}
    </Text>
  );
}
