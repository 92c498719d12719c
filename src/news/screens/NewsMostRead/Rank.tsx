import type { StyleProp, TextStyle } from "react-native";
import { StyledText } from "@/design/components/StyledText/StyledText";
import { FontClass } from "@/design/theme/FontClass";

type RankProps = { value: number; style?: StyleProp<TextStyle>; testID?: string };

/** A place among the most read, as large as its row. */
export const Rank = ({ value, style, testID }: RankProps) => (
  <StyledText fontClass={FontClass.UiH0} selectable={false} style={style} testID={testID}>
    {value}
  </StyledText>
);
