import { SnowplowPage } from "@/analytics/model/pages";
import { i18n } from "@/design/texts/i18n";
import { type TransactionFormValues, toChangedTransaction } from "../../model/transactionForm";
import { useUpdateTransactionMutation } from "../../queries/useUpdateTransactionMutation";
import { FormModal, type FormModalProps } from "./FormModal";
import { TransactionForm, type TransactionFormProps } from "./TransactionForm";

type TransactionUpdateModalProps = FormModalProps &
  TransactionFormProps & { portfolioUrn: string; transactionUrn: string };

/** A modal form for editing the price, quantity and date of a recorded transaction. */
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
  const update = (values: TransactionFormValues) =>
    mutateAsync(toChangedTransaction(form.issueUrn, values));
  return (
    <FormModal isVisible={isVisible} onClose={onClose} title={title} style={style}>
      <TransactionForm
        {...form}
        page={SnowplowPage.PORTFOLIO_EDIT_TRANSACTION}
        isUpdate
        buttons={[{ label: i18n.t("wallet.transaction.update"), send: update }]}
      />
    </FormModal>
  );
}
