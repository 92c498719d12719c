import { useState } from "react";
import { amountText, valuta, valutaToNumber } from "../../formats/numbers";
import { TextInput, type TextInputProps } from "../TextInput/TextInput";

type ValutaInputProps = Omit<TextInputProps, "value" | "onChange"> & {
  value?: number | string;
  onChange: (value: number) => void;
  currency?: string;
};

/** The amount with its currency, "" when there is no number. */
function formatted(value: number | string | undefined, currency: string | undefined): string {
  const amount = value === undefined || value === "" ? Number.NaN : Number(value);
  return Number.isNaN(amount) ? "" : valuta(amount, currency);
}

export function ValutaInput({
  value,
  onChange,
  onBlur,
  touched = false,
  currency,
  ...rest
}: ValutaInputProps) {
  const [isTouched, setTouched] = useState(touched);
  const [text, setText] = useState(() => (touched ? "" : formatted(value, currency)));
  const [knownValue, setKnownValue] = useState(value);

  if (value !== knownValue) {
    setKnownValue(value);
    if (!isTouched && value !== undefined) setText(formatted(value, currency));
  }

  const change = (typed: string) => {
    setTouched(true);
    const shown = amountText(typed);
    setText(shown);
    const amount = valutaToNumber(shown);
    if (!Number.isNaN(amount)) onChange(amount);
  };

  return (
    <TextInput
      inputMode="decimal"
      {...rest}
      touched={touched}
      value={text}
      onChangeText={change}
      onBlur={(event) => {
        onBlur?.(event);
        setText(formatted(valutaToNumber(text), currency));
      }}
    />
  );
}
