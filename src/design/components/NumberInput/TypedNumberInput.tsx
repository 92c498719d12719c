import { useState } from "react";
import { TextInput, type TextInputProps } from "../TextInput/TextInput";

export type NumberInputProps = Omit<TextInputProps, "value" | "onChange"> & {
  value?: number;
  /**
   * This callback receives NaN for invalid text, so that the form cannot submit the previous value.
   */
  onChange: (value: number) => void;
};

type TypedNumberInputProps = NumberInputProps & {
  format: (value: number) => string;
  read: (text: string) => number;
};

/** Shows the typed text unchanged, and the formatted value once the reader leaves the field. */
export function TypedNumberInput({
  value,
  onChange,
  onBlur,
  format,
  read,
  ...rest
}: TypedNumberInputProps) {
  const [typed, setTyped] = useState<string>();
  return (
    <TextInput
      inputMode="decimal"
      {...rest}
      value={typed ?? (value === undefined ? "" : format(value))}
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
