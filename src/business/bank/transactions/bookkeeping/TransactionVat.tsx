/*
 * Shows the VAT rates noted on a transaction within the title of a card, and leads to the page
 * where they are selected.
 */
import { useNavigation } from '@react-navigation/native';
import type { Navigation } from '@/app/routes/records';
import type { BankTransaction } from '@/business/bank/transactions/transactionsTypes';
import { mapVatToPercentages } from '@/business/bank/transactions/vat';
import { THEME } from '@/core/brand/theme';
import { useTranslation } from '@/core/texts/I18n';
import { VatPercent } from '@/ui/icons/VatPercent';
import { TransactionCta } from './TransactionCta';

export function TransactionVat({ transaction }: { transaction: BankTransaction }) {
  const { t } = useTranslation();
  const { navigate } = useNavigation<Navigation>();
  // The result is both the text to insert and the test for which title is used. The card is
  // enabled either way, so it keeps the darker colour of a noted card even without rates.
  const percentages = mapVatToPercentages(transaction.complementaryInformations?.vat);
  return (
    <TransactionCta
      icon={<VatPercent color={THEME.primary.default} />}
      title={
        percentages
          ? t('screens.bankTransaction.accountingEntry.transactionCta.vat.enabled', { percentages })
          : t('screens.bankTransaction.accountingEntry.transactionCta.vat.default')
      }
      enabled
      onPress={() => navigate('TRANSACTION_VAT_SELECTION', { transaction })}
    />
  );
}
