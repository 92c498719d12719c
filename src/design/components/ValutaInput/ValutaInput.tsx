import { valuta, valutaToNumber } from "../../formats/numbers";
import { type NumberInputProps, TypedNumberInput } from "../NumberInput/TypedNumberInput";

type ValutaInputProps = Omit<NumberInputProps, "value"> & {
  value?: number | string;
  currency?: string;
};

/** Renders an amount field that adds the currency once the reader leaves the field. */
export const ValutaInput = ({ value = "", currency, ...rest }: ValutaInputProps) => (
  <TypedNumberInput
    {...rest}
    value={value === "" ? undefined : Number(value)}
    format={(amount) => valuta(amount, currency)}
    read={valutaToNumber}
  />
);
