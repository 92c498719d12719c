import { SnowplowPage } from "@/analytics/model/pages";
import { i18n } from "@/design/texts/i18n";
import { TransactionType } from "../../model/Transaction";
import { type TransactionFormValues, toNewTransaction } from "../../model/transactionForm";
import { useCreateTransactionMutation } from "../../queries/useCreateTransactionMutation";
import { FormModal, type FormModalProps } from "./FormModal";
import { TransactionForm, type TransactionFormProps } from "./TransactionForm";

type TransactionModalProps = FormModalProps &
  TransactionFormProps & { portfolioUrn: string; hideSellButton?: boolean };

/** Records a buy or a sell of one security in one portfolio. */
export function TransactionModal({
  isVisible,
  onClose,
  title,
  style,
  portfolioUrn,
  hideSellButton = false,
  ...form
}: TransactionModalProps) {
  const { mutateAsync } = useCreateTransactionMutation(portfolioUrn);
  const { issueUrn, sharesAmount = 0 } = form;
  const trade = (type: TransactionType) => (values: TransactionFormValues) =>
    mutateAsync(toNewTransaction(issueUrn, type, values));
  const sell = {
    label: i18n.t("wallet.transaction.sell"),
    limit: sharesAmount,
    send: trade(TransactionType.SELL),
  };
  const buy = { label: i18n.t("wallet.transaction.buy"), send: trade(TransactionType.BUY) };
  return (
    <FormModal isVisible={isVisible} onClose={onClose} title={title} style={style}>
      <TransactionForm
        {...form}
        page={SnowplowPage.PORTFOLIO_ADD_TRANSACTION}
        buttons={hideSellButton ? [buy] : [sell, buy]}
      />
    </FormModal>
  );
}
