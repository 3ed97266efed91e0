/*
 * Shows the bank with a formatted IBAN that can be copied, or just the bank's name, centred, when
 * the IBAN is empty.
 */
import { THEME } from '@/core/brand/theme';
import { formatIBAN } from '@/core/format/formatIBAN';
import { useTranslation } from '@/core/texts/I18n';
import { Definitions } from '@/design-system/components/definitions/Definitions';
import { Typography } from '@/design-system/components/typography/Typography';

/** Some banks give no IBAN. */
export function BankAndIban({ iban, bankName }: { iban: string; bankName?: string }) {
  const { t } = useTranslation();
  if (!iban) {
    return (
      <Typography.Text text={bankName} family="MUKTA_REGULAR" weight="H4" color={THEME.info[500]} centered />
    );
  }
  // An empty bank name falls back as well as a missing one, since || treats both alike.
  return (
    <Definitions
      data={[
        { label: t('common.bank'), value: bankName || 'Zelto' },
        {
          label: t('common.iban'),
          value: formatIBAN(iban),
          family: 'INCONSOLATA_REGULAR',
          withCopyButton: true,
        },
      ]}
    />
  );
}
