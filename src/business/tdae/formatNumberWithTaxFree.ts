import { formatAmount } from '@/core/format/amountFormat';
import { t } from '@/core/texts/I18n';

/** "1 312€", and "1 312,50€" when there are cents. The sign is left out. */
export const formatEuros = (amount: number): string => formatAmount(amount).noSign.replace(',00', '');

/** "1 312€ HT". */
export const formatNumberWithTaxFree = (amount: number): string =>
  `${formatEuros(amount)} ${t('screens.services.urssaf.declaration.form.noTax.acronym').toUpperCase()}`;
