import { valuta, valutaToNumber } from "../../formats/numbers";
import { type NumberInputProps, TypedNumberInput } from "../NumberInput/TypedNumberInput";

type ValutaInputProps = Omit<NumberInputProps, "value"> & {
  value?: number | string;
  /** Receives NaN for a text that is no amount: the one before must not stand for it. */
  onChange: (value: number) => void;
  currency?: string;
};

/** An amount with its currency, which stays away while the reader types. */
export function ValutaInput({ value = "", currency, ...rest }: ValutaInputProps) {
  const format = (amount: number) => (Number.isNaN(amount) ? "" : valuta(amount, currency));
  return (
    <TypedNumberInput
      {...rest}
      value={value === "" ? undefined : Number(value)}
      format={format}
      takesAnyText
      settle={(text) => {
        const amount = valutaToNumber(text);
        const shown = format(amount);
        // What the reader typed stays where two decimals would show another amount.
        return shown === "" || valutaToNumber(shown) === amount ? shown : text;
      }}
    />
  );
}
