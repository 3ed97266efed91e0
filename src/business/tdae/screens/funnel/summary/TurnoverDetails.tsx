/*
 * Shows one turnover type as a heading with its total, over a line for each place that has an
 * amount for it. Total and lines are read from the same record through tdaeDeclaration, so nothing
 * is added up here. The line itself drops an amount of zero, which lets the parent list the places
 * without checking them.
 */
import { View } from 'react-native';
import { formatNumberWithTaxFree } from '@/business/tdae/formatNumberWithTaxFree';
import { useTdaeAccountName } from '@/business/tdae/hooks/useTdaeAccountName';
import { EnumTdaeAccountTypes, type EnumTdaeTurnoverTypes } from '@/business/tdae/tdaeConstants';
import { isTurnoverDetailsExpandable, tdaeDeclaration } from '@/business/tdae/tdaeDeclaration';
import type { TdaeRecord } from '@/business/tdae/tdaeTypes';
import { scaleUsingHeight, scaleUsingWidth } from '@/core/brand/scaling';
import { useTranslation } from '@/core/texts/I18n';
import { Typography } from '@/design-system/components/typography/Typography';
import { Accordeon } from '@/ui/accordion/Accordeon';

const GROUP = 'screens.services.urssaf.declaration.form';

type TurnoverDetailsProps = { turnoverType: EnumTdaeTurnoverTypes; tdaeRecord: TdaeRecord };

/** The turnover of one type; when it comes from several places, they fold out. */
export function TurnoverDetails({ turnoverType, tdaeRecord }: TurnoverDetailsProps) {
  const { t } = useTranslation();
  // Fixes the record and the turnover type, so that the calls below differ only in the place. Only
  // external accounts need an id, as there can be several of them.
  const read = (accountType: EnumTdaeAccountTypes, accountId?: string) =>
    tdaeDeclaration.getTurnoverByAccountAndTurnoverType({ accountType, accountId, turnoverType, tdaeRecord });
  const total = tdaeDeclaration.getTotalTurnoverByTurnoverTypes(tdaeRecord, turnoverType);

  // The total stays in the title even when folding out is disabled. A record without
  // externalAccounts simply gives no lines between the app account and the others.
  return (
    <Accordeon
      disabled={!isTurnoverDetailsExpandable(tdaeRecord, turnoverType)}
      title={
        <View>
          <Typography.Text text={t(`${GROUP}.${turnoverType}`)} family="MUKTA_BOLD" weight="H4" />
          <Typography.Text text={formatNumberWithTaxFree(total)} family="MUKTA_REGULAR" weight="H4" />
        </View>
      }
      style={{ paddingBottom: scaleUsingHeight(16) }}
    >
      <TurnoverTypeDetailsItem name={t(`${GROUP}.appAccount`)} amount={read(EnumTdaeAccountTypes.ZELTO)} />
      {tdaeRecord.turnover.externalAccounts?.map(({ accountId }) => (
        <AggregatedAccountDetailsItem
          key={accountId}
          accountId={accountId}
          amount={read(EnumTdaeAccountTypes.EXTERNAL, accountId)}
        />
      ))}
      <TurnoverTypeDetailsItem
        name={t(`${GROUP}.otherAccounts`)}
        amount={read(EnumTdaeAccountTypes.OTHERS)}
      />
    </Accordeon>
  );
}

/**
 * A component of its own because the name comes from a hook, and hooks can't be called inside the
 * map above, where the number of accounts may change between renders.
 */
function AggregatedAccountDetailsItem({ accountId, amount }: { accountId: string; amount: number }) {
  return <TurnoverTypeDetailsItem name={useTdaeAccountName(accountId)} amount={amount} />;
}

function TurnoverTypeDetailsItem({ name, amount }: { name: string; amount: number }) {
  // Amounts of 1200, 0 and 300 thus give two lines. The check comes before any layout, so a
  // dropped line leaves no padding behind.
  if (!amount) return null;
  return (
    <View
      style={{
        flexDirection: 'row',
        justifyContent: 'space-between',
        gap: scaleUsingWidth(12),
        paddingTop: scaleUsingHeight(8),
      }}
    >
      <Typography.Text text={name} family="MUKTA_BOLD" weight="H5" style={{ flexShrink: 1 }} />
      <Typography.Text text={formatNumberWithTaxFree(amount)} family="MUKTA_REGULAR" weight="H5" />
    </View>
  );
}
