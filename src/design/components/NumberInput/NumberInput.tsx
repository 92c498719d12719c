import { useState } from "react";
import { readNumberSettings } from "@/platform/numberSettings";
import { TextInput, type TextInputProps } from "../TextInput/TextInput";
import { readNumber } from "./readNumber";

type NumberInputProps = Omit<TextInputProps, "value" | "onChange"> & {
  value?: number;
  onChange: (value: number) => void;
};

const plainText = (value: number | undefined) =>
  value === undefined ? "" : String(value).replace(".", readNumberSettings().decimal);

export function NumberInput({ value, onChange, touched, ...rest }: NumberInputProps) {
  const [text, setText] = useState(() => plainText(value));
  const [knownValue, setKnownValue] = useState(value);

  if (value !== knownValue) {
    setKnownValue(value);
    // The reader's own "12," stays as it is while the form holds 12.
    const isTyped = text !== "" && readNumber(text, readNumberSettings())?.value === value;
    if (!touched && value !== undefined && !isTyped) setText(plainText(value));
  }

  const change = (typed: string) => {
    const read = readNumber(typed, readNumberSettings());
    if (!read) return;
    setText(read.text);
    onChange(read.value);
  };

  return (
    <TextInput inputMode="decimal" {...rest} touched={touched} value={text} onChangeText={change} />
  );
}
