import { useState } from "react";
import { StyleSheet, View } from "react-native";
import { walkedByArrows } from "@/platform/browser/keyboard";
import { Touchable } from "@/platform/views/touchable";
import { Metrics } from "../../metrics";
import { GeneralTestIds } from "../../testIds/general";
import { FontClass } from "../../theme/FontClass";
import { useTheme } from "../../theme/useTheme";
import { StyledText } from "../StyledText/StyledText";

type RadioGroupProps<T> = {
  values: readonly { value: T; label: string }[];
  initialValue?: T;
  onChange: (value: T) => void;
  activeColor?: string;
  textFontStyle?: FontClass;
  testID?: string;
};

export function RadioGroup<T>({
  values,
  initialValue,
  onChange,
  activeColor,
  textFontStyle = FontClass.UiCell1,
  testID = "",
}: RadioGroupProps<T>) {
  const { icon, separator, primaryUiElement } = useTheme().mainTheme.colors;
  const [selected, setSelected] = useState(initialValue);
  const ids = GeneralTestIds.radioGroup;

  const select = (value: T) => {
    setSelected(() => value);
    onChange(value);
  };

  return (
    <View role="radiogroup" {...walkedByArrows}>
      {values.map(({ value, label }, index) => {
        const isSelected = value === selected;
        return (
          <Touchable
            key={label}
            role="radio"
            aria-checked={isSelected}
            onPress={() => select(value)}
            pressedOpacity={0.5}
            style={[styles.row, index === 0 && styles.first, { borderColor: separator }]}
            testID={`${testID}${ids.button}${index}${isSelected}`}
          >
            <View style={[styles.circle, { borderColor: icon }]}>
              {isSelected && (
                <View style={[styles.dot, { backgroundColor: activeColor || primaryUiElement }]} />
              )}
            </View>
            <StyledText
              fontClass={textFontStyle}
              selectable={false}
              style={styles.label}
              testID={`${testID}${ids.text}${index}`}
            >
              {label}
            </StyledText>
          </Touchable>
        );
      })}
    </View>
  );
}

const CIRCLE = 19;
const DOT = 13;

const styles = StyleSheet.create({
  row: {
    flexDirection: "row",
    alignItems: "center",
    padding: Metrics.baseMargin,
    borderBottomWidth: 1,
  },
  first: { borderTopWidth: 1 },
  circle: {
    width: CIRCLE,
    height: CIRCLE,
    alignItems: "center",
    justifyContent: "center",
    borderWidth: 1,
    borderRadius: CIRCLE / 2,
  },
  dot: { width: DOT, height: DOT, borderRadius: DOT / 2 },
  label: { flexShrink: 1, marginLeft: Metrics.margins.small },
});
