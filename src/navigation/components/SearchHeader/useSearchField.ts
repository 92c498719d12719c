import { useState } from "react";
import type { TextInputProps } from "react-native";
import { useDebouncedCallback } from "@/design/hooks/useDebouncedCallback";

/** Milliseconds without a keystroke after which the reader has finished a text. */
const TYPING_PAUSE = 500;

export type SearchFieldProps = {
  /** Told a text once the reader has finished typing it, or has pressed enter. */
  onChangeText: (text: string) => void;
  onClear: () => void;
};

/** What every field for a search does, whatever it looks like. */
export function useSearchField({ onChangeText, onClear }: SearchFieldProps) {
  const [field, setField] = useState({ text: "", isTyped: false });
  const deliver = (text: string) => (text ? onChangeText(text) : onClear());
  const [deliverLater, cancel] = useDebouncedCallback(deliver, TYPING_PAUSE);
  const show = (text: string, isTyped: boolean) => {
    cancel();
    setField({ text, isTyped });
  };
  const clear = () => {
    show("", false);
    onClear();
  };
  const input: TextInputProps = {
    value: field.text,
    onChangeText(text) {
      show(text, true);
      deliverLater(text);
    },
    onSubmitEditing() {
      cancel();
      deliver(field.text);
    },
    onKeyPress(event) {
      if (event.nativeEvent.key !== "Escape") return;
      event.preventDefault();
      clear();
    },
    inputMode: "search",
    returnKeyType: "search",
    autoCapitalize: "none",
    autoComplete: "off",
    autoCorrect: false,
    underlineColorAndroid: "transparent",
  };
  return {
    input,
    hasTypedText: field.isTyped && field.text !== "",
    clear,
    /** Shows a text that counts as not typed. */
    write: (text: string) => show(text, false),
  };
}
