import { SnowplowPage } from "@/analytics/model/pages";
import { i18n } from "@/design/texts/i18n";
import type { TransactionFormValues } from "../../model/transactionForm";
import { useUpdateTransactionMutation } from "../../queries/useUpdateTransactionMutation";
import { FormModal, type FormModalProps } from "./FormModal";
import { TransactionForm, type TransactionFormProps } from "./TransactionForm";

type TransactionUpdateModalProps = FormModalProps &
  TransactionFormProps & { portfolioUrn: string; transactionUrn: string };

/** Corrects the price, the quantity and the date of a recorded transaction. */
export function TransactionUpdateModal({
  isVisible,
  onClose,
  title,
  style,
  portfolioUrn,
  transactionUrn,
  ...form
}: TransactionUpdateModalProps) {
  const { mutateAsync } = useUpdateTransactionMutation(transactionUrn, portfolioUrn);
  const { issueUrn } = form;
  const update = ({ price, quantity, date }: TransactionFormValues) =>
    mutateAsync({
      issueUrn,
      amount: quantity,
      issueExchangeRate: price,
      createdOn: date.toISOString(),
    });
  return (
    <FormModal isVisible={isVisible} onClose={onClose} title={title} style={style}>
      <TransactionForm
        {...form}
        page={SnowplowPage.PORTFOLIO_EDIT_TRANSACTION}
        buttons={[{ label: i18n.t("wallet.transaction.update"), send: update }]}
      />
    </FormModal>
  );
}
