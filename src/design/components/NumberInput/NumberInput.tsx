import { plainNumber, quantityToNumber } from "../../formats/numbers";
import { type NumberInputProps, TypedNumberInput } from "./TypedNumberInput";

/** A fraction such as "1,234" would be parsed as 1234, so it is formatted with a fourth decimal. */
function format(value: number): string {
  const text = plainNumber(value);
  return quantityToNumber(text) === value ? text : `${text}0`;
}

export const NumberInput = (props: NumberInputProps) => (
  <TypedNumberInput {...props} format={format} read={quantityToNumber} />
);
