import { useState } from "react";
import { TextInput, type TextInputProps } from "../TextInput/TextInput";

export type NumberInputProps = Omit<TextInputProps, "value" | "onChange"> & {
  value?: number;
  /**
   * This callback receives NaN when the typed text is not a number, so that a form cannot submit
   * the field's previous value.
   */
  onChange: (value: number) => void;
};

type TypedNumberInputProps = NumberInputProps & {
  format: (value: number) => string;
  read: (text: string) => number;
};

/** Renders a number field that leaves the text alone during typing and formats it on blur. */
export function TypedNumberInput({
  value,
  onChange,
  onBlur,
  format,
  read,
  ...rest
}: TypedNumberInputProps) {
  const [typed, setTyped] = useState<string>();
  // The typed text gives way when the form changes the value, so that the field always shows the
  // number that is sent.
  const isTyped = typed !== undefined && Object.is(read(typed), value);
  return (
    <TextInput
      inputMode="decimal"
      {...rest}
      value={isTyped ? typed : value === undefined ? "" : format(value)}
      onChangeText={(text) => {
        setTyped(text);
        onChange(read(text));
      }}
      onBlur={(event) => {
        onBlur?.(event);
        // On blur, the formatted value replaces the typed text, unless the text is not a number or
        // formatting would round it.
        if (value !== undefined && read(format(value)) === value) setTyped(undefined);
      }}
    />
  );
}
