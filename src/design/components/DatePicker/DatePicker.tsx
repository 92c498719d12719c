import { useEffect, useEffectEvent, useState } from "react";
import { StyleSheet, View } from "react-native";
import { getColorScheme } from "@/platform/system/appearance";
import { DateWheel, hasDateDialog, openDateDialog } from "@/platform/views/datePicker";
import { Touchable } from "@/platform/views/touchable";
import { Metrics } from "../../metrics";
import { GeneralTestIds } from "../../testIds/general";
import { i18n } from "../../texts/i18n";
import { Colors } from "../../theme/colors";
import { FontClass } from "../../theme/FontClass";
import { useTheme } from "../../theme/useTheme";
import { StyledText } from "../StyledText/StyledText";
import { SwipeableModal } from "../SwipeableModal/SwipeableModal";

type DatePickerProps = {
  isVisible: boolean;
  onClose: () => void;
  onDateChange: (date: Date) => void;
  /** The date that is selected each time the date picker opens. */
  date: Date;
  minDate?: Date;
  maxDate?: Date;
  label?: string;
  testID?: string;
};

export function DatePicker({
  isVisible,
  onClose,
  onDateChange,
  date,
  minDate,
  maxDate,
  label = "",
  testID = "",
}: DatePickerProps) {
  const { mainTheme, colorSchemeName } = useTheme();
  const { monoIcon, separator } = mainTheme.colors;
  const [selection, setSelection] = useState(date);
  const [wasVisible, setWasVisible] = useState(isVisible);
  if (wasVisible !== isVisible) {
    setWasVisible(isVisible);
    if (isVisible) setSelection(date);
  }
  const ids = GeneralTestIds.datepickerComponent;

  const openDialog = useEffectEvent(() =>
    openDateDialog({
      value: date,
      minDate,
      maxDate,
      confirmText: i18n.t("datepicker.confirm"),
      cancelText: i18n.t("datepicker.cancel"),
      buttonColor: getColorScheme() === "dark" ? Colors.white : Colors.black,
      testID,
      onClose: (picked) => {
        onClose();
        if (picked) onDateChange(picked);
      },
    }),
  );
  useEffect(() => {
    if (isVisible && hasDateDialog) openDialog();
  }, [isVisible]);

  if (hasDateDialog) return null;

  const action = (text: string, id: string, onPress: () => void) => (
    <Touchable
      role="button"
      onPress={onPress}
      pressedOpacity={0.2}
      style={styles.action}
      testID={testID + id}
    >
      <StyledText fontClass={FontClass.ContentInsetBody} selectable={false}>
        {text}
      </StyledText>
    </Touchable>
  );
  return (
    <SwipeableModal
      isVisible={isVisible}
      onClose={onClose}
      label={label}
      handle={
        <View style={[styles.actions, { borderBottomColor: separator }]}>
          {action(i18n.t("datepicker.cancel"), ids.cancelButton, onClose)}
          {action(i18n.t("datepicker.confirm"), ids.confirmButton, () => {
            onClose();
            onDateChange(selection);
          })}
        </View>
      }
    >
      <DateWheel
        value={selection}
        onChange={setSelection}
        minDate={minDate}
        maxDate={maxDate}
        color={monoIcon}
        colorScheme={colorSchemeName}
        label={label}
        testID={testID}
      />
    </SwipeableModal>
  );
}

const styles = StyleSheet.create({
  actions: {
    flexDirection: "row",
    flexWrap: "wrap",
    justifyContent: "space-between",
    borderBottomWidth: 1,
  },
  action: { padding: Metrics.baseMargin },
});
