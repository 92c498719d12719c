import { useState } from "react";
import { TextInput, type TextInputProps } from "../TextInput/TextInput";

export type NumberInputProps = Omit<TextInputProps, "value" | "onChange"> & {
  value?: number;
  /** Receives NaN for a text that is no number, so that the previous value cannot be sent for it. */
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
        // The typed text stays when it is no number, or when formatting would round it.
        if (value !== undefined && read(format(value)) === value) setTyped(undefined);
      }}
    />
  );
}
