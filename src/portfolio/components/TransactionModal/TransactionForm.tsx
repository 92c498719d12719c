import { Controller, type DefaultValues, useForm } from "react-hook-form";
import { StyleSheet, View } from "react-native";
import type { SnowplowPage } from "@/analytics/model/pages";
import { DateInput } from "@/design/components/DateInput/DateInput";
import { Loader } from "@/design/components/Loader/Loader";
import { NumberInput } from "@/design/components/NumberInput/NumberInput";
import { RoundedButton } from "@/design/components/RoundedButton/RoundedButton";
import { StyledText } from "@/design/components/StyledText/StyledText";
import { ValutaInput } from "@/design/components/ValutaInput/ValutaInput";
import { plainNumber } from "@/design/formats/numbers";
import { Metrics } from "@/design/metrics";
import { i18n } from "@/design/texts/i18n";
import { FontClass } from "@/design/theme/FontClass";
import { useOpeningView } from "@/navigation/usePageView";
import {
  moveToDay,
  type TransactionFormValues,
  timeOfNextTrade,
  transactionRules,
} from "../../model/transactionForm";
import { inputOf } from "../inputOf";
import { useSaving } from "../useSaving";

export type TransactionFormProps = {
  issueUrn: string;
  currency?: string;
  /** What the form opens with; changes while it is open are left out. */
  defaultValues?: DefaultValues<TransactionFormValues>;
  /** How many units the portfolio holds. */
  sharesAmount?: number;
  /** When the issue was last traded in the portfolio. */
  lastTrade?: string;
  /** The transaction is recorded. */
  onSubmit: () => void;
};

type FormButton = {
  label: string;
  /** No more than this can be traded. */
  limit?: number;
  send: (values: TransactionFormValues) => Promise<unknown>;
};

/** The fields of a transaction, and the buttons that send them. */
export function TransactionForm({
  page,
  issueUrn,
  currency,
  defaultValues,
  sharesAmount,
  lastTrade,
  onSubmit,
  buttons,
}: TransactionFormProps & { page: SnowplowPage; buttons: readonly FormButton[] }) {
  useOpeningView(page, { assetUrn: issueUrn });

  const { control, formState, handleSubmit, setError } = useForm<TransactionFormValues>({
    mode: "onTouched",
    defaultValues: { price: 0, date: timeOfNextTrade(lastTrade), ...defaultValues },
  });
  const disabled = formState.isSubmitting;
  const save = useSaving(i18n.t("wallet.transaction.error"));

  const submit = ({ limit = Number.POSITIVE_INFINITY, send }: FormButton) =>
    handleSubmit(async (values) => {
      if (values.quantity > limit)
        setError("quantity", { message: i18n.t("wallet.transaction.quantity.sell") });
      else await save(() => send(values), onSubmit);
    });

  return (
    <>
      {sharesAmount ? (
        <StyledText fontClass={FontClass.ContentInsetBody}>
          {`${i18n.t("wallet.transaction.sharesAmount")} ${plainNumber(sharesAmount)}`}
        </StyledText>
      ) : null}
      <Controller
        control={control}
        name="price"
        rules={{ validate: transactionRules.price }}
        render={(its) => (
          <ValutaInput
            label={i18n.t("wallet.transaction.price.label")}
            currency={currency}
            {...inputOf(its)}
            onChange={its.field.onChange}
            disabled={disabled}
          />
        )}
      />
      <Controller
        control={control}
        name="quantity"
        rules={{ validate: transactionRules.quantity }}
        render={(its) => (
          <NumberInput
            label={i18n.t("wallet.transaction.quantity.label")}
            {...inputOf(its)}
            onChange={its.field.onChange}
            disabled={disabled}
          />
        )}
      />
      <Controller
        control={control}
        name="date"
        render={({ field: { value, onChange } }) => (
          <DateInput
            label={i18n.t("wallet.transaction.date.label")}
            value={value}
            onChange={(day) => onChange(moveToDay(value, day))}
            maxDate={new Date()}
            disabled={disabled}
          />
        )}
      />
      {disabled && <Loader backgroundColor="transparent" style={styles.loader} />}
      <View style={styles.buttons}>
        {buttons.map((button) => (
          <RoundedButton
            key={button.label}
            label={button.label}
            onPress={submit(button)}
            disabled={disabled}
            style={styles.button}
          />
        ))}
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  loader: { flexGrow: 0, flexBasis: "auto" },
  buttons: { flexDirection: "row", gap: Metrics.margins.base, marginTop: Metrics.margins.xsmall },
  button: { flex: 1, borderRadius: 2 * Metrics.card.borderRadius },
});
