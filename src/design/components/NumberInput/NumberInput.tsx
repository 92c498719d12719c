import { plainNumber, quantityToNumber } from "../../formats/numbers";
import { type NumberInputProps, TypedNumberInput } from "./TypedNumberInput";

/**
 * Formats a number for the input field. A fraction with three decimals, such as "1,234", would be
 * parsed back as 1234, so it gets a trailing zero.
 */
function format(value: number): string {
  const text = plainNumber(value);
  return quantityToNumber(text) === value ? text : `${text}0`;
}

export const NumberInput = (props: NumberInputProps) => (
  <TypedNumberInput {...props} format={format} read={quantityToNumber} />
);
