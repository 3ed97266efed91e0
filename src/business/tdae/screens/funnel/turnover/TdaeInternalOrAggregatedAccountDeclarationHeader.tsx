/*
 * Shows which account and which period the amounts below it are for. The name is found by the
 * account id, while the logo and the IBAN depend on the account object, so the header still
 * renders when that object is missing.
 */
import { View } from 'react-native';
import { useSelector } from 'react-redux';
import type { BankAccount } from '@/business/bank/accounts/accountsTypes';
import { selectProviderById } from '@/business/bank/accounts/aggregationSelectors';
import { AccountBadge } from '@/business/bank/accounts/components/AccountBadge';
import { useTdaeAccountName } from '@/business/tdae/hooks/useTdaeAccountName';
import { ArrowGreen } from '@/business/tdae/pictures/ArrowGreen';
import { formatTdaePeriod } from '@/business/tdae/tdaePeriods';
import type { TdaeRecord } from '@/business/tdae/tdaeTypes';
import { scaleUsingHeight, scaleUsingWidth } from '@/core/brand/scaling';
import { THEME } from '@/core/brand/theme';
import { formatIBAN } from '@/core/format/formatIBAN';
import { useTranslation } from '@/core/texts/I18n';
import { Typography } from '@/design-system/components/typography/Typography';

const GROUP = 'screens.services.urssaf.declaration.form.bankOrAggregated';

type TdaeInternalOrAggregatedAccountDeclarationHeaderProps = {
  tdaeRecord: TdaeRecord;
  accountId: string;
  /**
   * Without it the provider is looked up with undefined and the IBAN is left out of the helper
   * text.
   */
  account?: BankAccount;
};

export function TdaeInternalOrAggregatedAccountDeclarationHeader({
  tdaeRecord,
  accountId,
  account,
}: TdaeInternalOrAggregatedAccountDeclarationHeaderProps) {
  const { t } = useTranslation();
  const accountName = useTdaeAccountName(accountId);
  // A hook can't be skipped when there is no account, so the selector is always built, if need be
  // with undefined. The badge then gets no logo address.
  const provider = useSelector(selectProviderById(account?.providerId));
  // Other banks don't tell it of every account.
  const iban = account?.iban ? ` (${formatIBAN(account.iban)})` : '';
  // The arrow is placed absolutely over the badge and takes no room in the column; its offsets
  // scale with the width as the badge does. The period is a text nested in the title, which gives
  // it its own colour while it flows on in the same heading; being an array element, it needs a
  // key. The brackets belong to the IBAN's value, so an account without one leaves no empty pair.
  return (
    <View style={{ alignItems: 'center', gap: scaleUsingHeight(8) }}>
      <View>
        <AccountBadge providerUri={provider?.logoUrl} size={scaleUsingWidth(74)} />
        <ArrowGreen
          size={48.04}
          style={{ position: 'absolute', top: scaleUsingWidth(32), left: scaleUsingWidth(46) }}
        />
      </View>
      <Typography.Text
        role="heading"
        family="MONTSERRAT_BOLD"
        weight="H4"
        centered
        text={[
          t(`${GROUP}.title`, { accountName }),
          <Typography.Text key="period" text={` ${formatTdaePeriod(tdaeRecord)}`} color={THEME.info[400]} />,
        ]}
        style={{ marginTop: scaleUsingHeight(12), lineHeight: scaleUsingWidth(24) }}
      />
      <Typography.Text
        text={t(`${GROUP}.helperText`, { accountName, iban })}
        family="MUKTA_REGULAR"
        weight="H4"
        color={THEME.info[400]}
        centered
      />
    </View>
  );
}
