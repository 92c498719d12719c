import { useState } from "react";
import { readNumberSettings } from "@/platform/numberSettings";
import { valuta, valutaToNumber } from "../../formats/numbers";
import { readNumber } from "../../formats/readNumber";
import { TextInput, type TextInputProps } from "../TextInput/TextInput";

type ValutaInputProps = Omit<TextInputProps, "value" | "onChange"> & {
  value?: number | string;
  /** Receives NaN for a text that is no amount: the one before must not stand for it. */
  onChange: (value: number) => void;
  currency?: string;
};

/** The amount with its currency, "" when there is no number. */
function formatted(value: number | string | undefined, currency: string | undefined): string {
  const amount = value === undefined || value === "" ? Number.NaN : Number(value);
  return Number.isNaN(amount) ? "" : valuta(amount, currency);
}

/** What the reader typed stays where two decimals would show another amount. */
function settled(text: string, currency: string | undefined): string {
  const amount = valutaToNumber(text);
  const shown = formatted(amount, currency);
  return shown === "" || valutaToNumber(shown) === amount ? shown : text;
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
  const [isPoint, setPoint] = useState(false);
  const [knownValue, setKnownValue] = useState(value);

  if (!Object.is(value, knownValue)) {
    setKnownValue(value);
    if (!isTouched && value !== undefined) setText(formatted(value, currency));
  }

  const change = (typed: string) => {
    setTouched(true);
    const read = readNumber(typed, readNumberSettings(), isPoint);
    setText(read.text);
    setPoint(read.isPoint);
    onChange(read.value);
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
        setText(settled(text, currency));
        setPoint(false);
      }}
    />
  );
}
