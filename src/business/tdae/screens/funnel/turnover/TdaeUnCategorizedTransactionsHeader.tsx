/*
 * Heads the list of transactions with the bank's name, a sentence that says how many are left to
 * sort and for which period, and a line of explanation. The sentence is put together from
 * separately translated pieces, so that the count alone can stand in bold.
 */
import { View } from 'react-native';
import { TDAEPeriodicity } from '@/business/tdae/tdaeConstants';
import { formatTdaePeriod } from '@/business/tdae/tdaePeriods';
import type { TdaeRecord, UncategorizedTransaction } from '@/business/tdae/tdaeTypes';
import { scaleUsingHeight, scaleUsingWidth } from '@/core/brand/scaling';
import { THEME } from '@/core/brand/theme';
import { useTranslation } from '@/core/texts/I18n';
import { MixedText } from '@/design-system/components/typography/MixedText';
import { Typography } from '@/design-system/components/typography/Typography';

/**
 * The sentence pieces are numbered keys under this group, and their order on screen is set by the
 * array below, not by the numbers.
 */
const GROUP = 'screens.services.urssaf.declaration.notCategorizedTransactionList';

type TdaeUnCategorizedTransactionsHeaderProps = {
  notCategorizedTransactionsList: UncategorizedTransaction[];
  tdaeRecord: TdaeRecord;
  bankName: string;
};

/**
 * Only the length of the list is used, under the name count. An empty list gives 0, which goes to
 * the translations like any other number.
 */
export function TdaeUnCategorizedTransactionsHeader({
  notCategorizedTransactionsList: { length: count },
  tdaeRecord,
  bankName,
}: TdaeUnCategorizedTransactionsHeaderProps) {
  const { t } = useTranslation();
  // A quarterly record adds subtitle5 directly to subtitle4, with no space put in between, so the
  // texts must bring their own.
  const isQuarterly = tdaeRecord.periodicity === TDAEPeriodicity.Quarterly;
  return (
    <View style={{ gap: scaleUsingHeight(8) }}>
      <Typography.Text
        text={t(`${GROUP}.title`, { bankName })}
        role="heading"
        family="MUKTA_BOLD"
        weight="H3"
        centered
        style={{ lineHeight: scaleUsingWidth(30) }}
      />
      <MixedText
        weight="H4"
        textFamily="MUKTA_REGULAR"
        style={{ textAlign: 'center' }}
        textArray={[
          { key: 'have', text: t(`${GROUP}.subtitle1`) },
          { key: 'count', text: t(`${GROUP}.subtitle2`, { count }), textFamily: 'MUKTA_BOLD' },
          { key: 'state', text: t(`${GROUP}.subtitle3`, { count }) },
          { key: 'in', text: t(`${GROUP}.subtitle4`) + (isQuarterly ? t(`${GROUP}.subtitle5`) : '') },
          { key: 'period', text: formatTdaePeriod(tdaeRecord) },
        ]}
      />
      <Typography.Text
        text={t(`${GROUP}.content`)}
        family="MUKTA_REGULAR"
        weight="H4"
        color={THEME.info[400]}
        centered
      />
    </View>
  );
}
