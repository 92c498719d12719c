import { plainNumber } from "../../formats/numbers";
import { type NumberInputProps, TypedNumberInput } from "./TypedNumberInput";

export const NumberInput = (props: NumberInputProps) => (
  <TypedNumberInput {...props} format={plainNumber} />
);
