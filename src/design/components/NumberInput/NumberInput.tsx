import { plainNumber, quantityToNumber } from "../../formats/numbers";
import { type NumberInputProps, TypedNumberInput } from "./TypedNumberInput";

/**
 * Formats a number for the input field. A number with exactly three decimals gets a trailing zero
 * (1.234 becomes "1.2340"), or its decimal sign would be parsed as a thousands separator.
 */
function format(value: number): string {
  const text = plainNumber(value);
  return quantityToNumber(text) === value ? text : `${text}0`;
}

export const NumberInput = (props: NumberInputProps) => (
  <TypedNumberInput {...props} format={format} read={quantityToNumber} />
);
