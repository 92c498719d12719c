import { useState } from "react";
import { readNumberSettings } from "@/platform/system/device/numberSettings";
import { readNumber, type TypedNumber } from "../../formats/readNumber";
import { TextInput, type TextInputProps } from "../TextInput/TextInput";

export type NumberInputProps = Omit<TextInputProps, "value" | "onChange"> & {
  value?: number;
  onChange: (value: number) => void;
};

type TypedNumberInputProps = NumberInputProps & {
  format: (value: number) => string;
  /** Shows a text that is no number too, and reports NaN for it. */
  takesAnyText?: boolean;
  /** What the text becomes when the reader leaves the field. */
  settle?: (text: string) => string;
};

/** Its value and the kind of its decimal sign are known of what the reader typed. */
type Shown = Pick<TypedNumber, "text"> & Partial<TypedNumber>;

/** Shows its value until the reader types, and then what they type. */
export function TypedNumberInput({
  value,
  onChange,
  onBlur,
  touched,
  format,
  takesAnyText = false,
  settle = (text) => text,
  ...rest
}: TypedNumberInputProps) {
  const [shown, show] = useState<Shown>(() => ({ text: value === undefined ? "" : format(value) }));
  const [knownValue, setKnownValue] = useState(value);

  if (!Object.is(value, knownValue)) {
    setKnownValue(value);
    // The reader's own "12," stays as it is when the form comes to hold 12. An emptied number is 0.
    const isTyped = Object.is(value, shown.value) && (shown.text !== "" || takesAnyText);
    if (!touched && value !== undefined && !isTyped) show({ text: format(value) });
  }

  return (
    <TextInput
      inputMode="decimal"
      {...rest}
      touched={touched}
      value={shown.text}
      onChangeText={(typed) => {
        const read = readNumber(typed, readNumberSettings(), shown.isPoint);
        if (Number.isNaN(read.value) && !takesAnyText) return;
        show(read);
        onChange(read.value);
      }}
      onBlur={(event) => {
        onBlur?.(event);
        show({ text: settle(shown.text), value: shown.value });
      }}
    />
  );
}
