import { StyleSheet } from "react-native";
import { Touchable } from "@/platform/views/touchable";
import { Metrics } from "../../metrics";
import { GeneralTestIds } from "../../testIds/general";
import { FontClass } from "../../theme/FontClass";
import { Icons } from "../../theme/icons";
import { useTheme } from "../../theme/useTheme";
import { Icon } from "../Icon/Icon";
import { StyledText } from "../StyledText/StyledText";

type ModalbuttonProps = { title: string; onPress: () => void; testID?: string };

/** This button looks like a closed drop-down list and usually opens an `InputModal`. */
export function Modalbutton({ title, onPress, testID = "" }: ModalbuttonProps) {
  const { watchlistIconNonActive, inset1, icon } = useTheme().mainTheme.colors;
  const ids = GeneralTestIds.modalButton;
  return (
    <Touchable
      role="button"
      aria-haspopup="dialog"
      onPress={onPress}
      pressedOpacity={0.2}
      style={[styles.button, { borderColor: watchlistIconNonActive, backgroundColor: inset1 }]}
      testID={testID + ids.button}
    >
      <StyledText
        fontClass={FontClass.UiLabel1}
        selectable={false}
        style={styles.title}
        testID={testID + ids.text}
      >
        {title}
      </StyledText>
      <Icon name={Icons.ChevronDown} color={icon} style={styles.icon} testID={testID + ids.icon} />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  button: {
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "space-between",
    paddingHorizontal: Metrics.baseMargin,
    borderWidth: 0.5,
    borderRadius: Metrics.card.borderRadius,
  },
  title: { flexShrink: 1, marginVertical: Metrics.baseMargin, textTransform: "uppercase" },
  icon: { opacity: 0.4 },
});
