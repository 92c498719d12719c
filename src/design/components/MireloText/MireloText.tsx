import { Text, type TextProps, type TextStyle } from "react-native";
import { useSelectable } from "../../hooks/useSelectable";
import { androidHyphenation, hyphenateChildren } from "../../theme/hyphenate";
import { MireloFontClass } from "../../theme/MireloFontClass";
import { mireloTextStyles } from "../../theme/mireloTextStyles";
import { roomForLetters } from "../../theme/roomForLetters";
import { scaleText } from "../../theme/scaleText";
import { useTheme } from "../../theme/useTheme";

export type MireloTextProps = TextProps & { fontClass?: `${MireloFontClass}` };

/** Renders text in the weekend magazine's fonts and colours. */
export function MireloText({
  fontClass,
  style,
  selectable = true,
  children,
  ...rest
}: MireloTextProps) {
  const sheet: Partial<Record<string, TextStyle>> = mireloTextStyles(useTheme().mireloTheme);
  const look = scaleText([sheet[fontClass || MireloFontClass.Body1], style]);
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
