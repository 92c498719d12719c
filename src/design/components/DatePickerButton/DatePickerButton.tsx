import { useState } from "react";
import { StyleSheet, View } from "react-native";
import { formatDate } from "../../formats/dates";
import { useToday } from "../../hooks/useToday";
import { GeneralTestIds } from "../../testIds/general";
import { useTheme } from "../../theme/useTheme";
import { Button } from "../Button/Button";
import { clampDate } from "../DatePicker/clampDate";
import { DatePicker } from "../DatePicker/DatePicker";

type DatePickerButtonProps = {
  /** This callback receives the date in the form "2026-12-24". */
  onDateChange: (date: string) => void;
  date?: Date;
  buttonText: string;
  minDate?: Date;
  maxDate?: Date;
  testID?: string;
};

export function DatePickerButton({
  onDateChange,
  date,
  buttonText,
  minDate,
  maxDate,
  testID = "",
}: DatePickerButtonProps) {
  const { cta } = useTheme().mainTheme.colors;
  const [isPickerOpen, setPickerOpen] = useState(false);
  const today = useToday();
  const ids = GeneralTestIds.datepickerComponent;
  return (
    <View style={styles.box} testID={testID + ids.view}>
      <Button
        text={buttonText}
        backgroundColor={cta}
        onPress={() => setPickerOpen(true)}
        testID={testID + ids.button}
      />
      <DatePicker
        isVisible={isPickerOpen}
        onClose={() => setPickerOpen(false)}
        onDateChange={(picked) => onDateChange(formatDate(picked, "yyyy-MM-dd"))}
        date={clampDate(date ?? new Date(today), minDate, maxDate)}
        label={buttonText}
        testID={testID + ids.picker}
      />
    </View>
  );
}

const styles = StyleSheet.create({ box: { alignItems: "center" } });
