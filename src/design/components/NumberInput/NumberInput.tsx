import { useState } from "react";
import { readNumberSettings } from "@/platform/numberSettings";
import { plainNumber } from "../../formats/numbers";
import { readNumber } from "../../formats/readNumber";
import { TextInput, type TextInputProps } from "../TextInput/TextInput";

type NumberInputProps = Omit<TextInputProps, "value" | "onChange"> & {
  value?: number;
  onChange: (value: number) => void;
};

const plainText = (value: number | undefined) => (value === undefined ? "" : plainNumber(value));

export function NumberInput({ value, onChange, onBlur, touched, ...rest }: NumberInputProps) {
  const [text, setText] = useState(() => plainText(value));
  const [isPoint, setPoint] = useState(false);
  const [knownValue, setKnownValue] = useState(value);

  if (value !== knownValue) {
    setKnownValue(value);
    // The reader's own "12," stays as it is while the form holds 12.
    const isTyped = text !== "" && readNumber(text, readNumberSettings()).value === value;
    if (!touched && value !== undefined && !isTyped) {
      setText(plainText(value));
      setPoint(false);
    }
  }

  const change = (typed: string) => {
    const read = readNumber(typed, readNumberSettings(), isPoint);
    if (Number.isNaN(read.value)) return;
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
        setPoint(false);
      }}
    />
  );
}
