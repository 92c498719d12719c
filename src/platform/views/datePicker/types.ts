import type { ColorScheme } from "../../system/appearance/types";

export type DateWheelProps = {
  value: Date;
  /**
   * Called with the date picker's new date. In the browser the date is typed, so it can be invalid
   * or outside the allowed range.
   */
  onChange: (date: Date) => void;
  minDate?: Date;
  maxDate?: Date;
  color: string;
  colorScheme: ColorScheme;
  label: string;
  testID?: string;
};

export type DateDialogOptions = {
  value: Date;
  minDate?: Date;
  maxDate?: Date;
  confirmText: string;
  cancelText: string;
  buttonColor: string;
  /** Called with the chosen date, or without one if the reader dismissed the dialog. */
  onClose: (date?: Date) => void;
  testID?: string;
};
