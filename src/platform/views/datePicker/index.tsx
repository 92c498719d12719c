import { device } from "../../system/device";
import type { DateDialogOptions, DateWheelProps } from "./types";

/** Whether the system has its own date dialog, which is then used instead of `DateWheel`. */
export const hasDateDialog: boolean = false;

export function openDateDialog(_options: DateDialogOptions): void {}

const pad = (part: number, length: number) => String(part).padStart(length, "0");

/** Formats a local date for an HTML date input, such as "2026-12-24". */
const toField = (date: Date) =>
  [pad(date.getFullYear(), 4), pad(date.getMonth() + 1, 2), pad(date.getDate(), 2)].join("-");

/**
 * Parses the date input's value. The value is empty while the date is incomplete, which results in
 * an invalid `Date`.
 */
const fromField = (text: string) => new Date(`${text}T00:00`);

export function DateWheel({
  value,
  onChange,
  minDate,
  maxDate,
  color,
  colorScheme,
  label,
  testID,
}: DateWheelProps) {
  return (
    <input
      type="date"
      required
      aria-label={label}
      data-testid={testID}
      defaultValue={toField(value)}
      min={minDate && toField(minDate)}
      max={maxDate && toField(maxDate)}
      onChange={({ target }) => onChange(fromField(target.value))}
      style={{
        colorScheme,
        color,
        minHeight: 48,
        margin: 24,
        padding: "0 12px",
        border: "1px solid currentColor",
        borderRadius: 6,
        background: "none",
        font: `${device.fontScale * 20}px TextSans-Regular, system-ui, sans-serif`,
      }}
    />
  );
}
