/*
 * Builds one centred line from three runs of text, so that only the name is bold and a long line
 * is cut as a whole.
 */
import type { BankTransaction } from '@/business/bank/transactions/transactionsTypes';
import { useTranslation } from '@/core/texts/I18n';
import { Typography } from '@/design-system/components/typography/Typography';

type TransactionInformationCounterpartyProps = { transaction: BankTransaction; color: string };

/** Who paid, or was paid, and their country when it isn't France. */
export function TransactionInformationCounterparty({
  transaction: { amount, counterpartyName, country },
  color,
}: TransactionInformationCounterpartyProps) {
  const { t } = useTranslation();
  // The sign decides: -20 reads the 'to' text, while 20 and also 0 read 'from'.
  const direction = t(`screens.bankTransaction.transactionInformation.${amount < 0 ? 'to' : 'from'}`);
  // The leading space parts it from the name: BE gives ' (BE)'.
  const place = country && country !== 'FR' ? ` (${country})` : '';
  // Without as const the weight would widen to string and lose its literal type.
  const run = { weight: 'H4', color } as const;
  return (
    <Typography.Text
      centered
      numberOfLines={1}
      text={
        <>
          <Typography.Text {...run} family="MUKTA_REGULAR" text={`${direction} `} />
          <Typography.Text {...run} family="MUKTA_BOLD" text={counterpartyName} />
          <Typography.Text {...run} family="MUKTA_REGULAR" text={place} />
        </>
      }
    />
  );
}
