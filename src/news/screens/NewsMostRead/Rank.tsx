import type { StyleProp, TextStyle } from "react-native";
import { StyledText } from "@/design/components/StyledText/StyledText";
import { FontClass } from "@/design/theme/FontClass";

type RankProps = { value: number; style?: StyleProp<TextStyle>; testID?: string };

/** The large number that shows an article's rank in the most-read list. */
export const Rank = ({ value, style, testID }: RankProps) => (
  <StyledText fontClass={FontClass.UiH0} selectable={false} style={style} testID={testID}>
    {value}
  </StyledText>
);
