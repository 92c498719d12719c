import type { TextInputProps } from "react-native";

/**
 * Selects a field's text when it gets the focus, and before the first key at the latest. The
 * toolkit's own selection can come after it on a busy page: the next key then replaces what was typed.
 */
export const selectedOnFocus = (
  onFocus: NonNullable<TextInputProps["onFocus"]>,
): TextInputProps => ({
  onFocus(event) {
    onFocus(event);
    const field = event.target as unknown as HTMLInputElement;
    const select = () => {
      clearTimeout(timer);
      field.removeEventListener("keydown", select);
      if (document.activeElement === field) field.select();
    };
    // A press places the cursor only after this event.
    const timer = setTimeout(select);
    field.addEventListener("keydown", select);
  },
});
