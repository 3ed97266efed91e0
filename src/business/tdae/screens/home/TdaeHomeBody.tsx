/*
 * Shows the current period as a card, with its deadline and a timeline of its steps. The card is
 * one large button whose destination depends on whether the record has been declared already.
 */
import { useNavigation } from '@react-navigation/native';
import type { Navigation } from '@/app/routes/records';
import { HorizontalSeparator } from '@/business/tdae/components/HorizontalSeparator';
import { formatTdaeEndDate, formatTdaePeriod } from '@/business/tdae/tdaePeriods';
import { isDeclared } from '@/business/tdae/tdaeRecordStatus';
import type { TdaeRecord } from '@/business/tdae/tdaeTypes';
import { THEME } from '@/core/brand/theme';
import { useTranslation } from '@/core/texts/I18n';
import { Typography } from '@/design-system/components/typography/Typography';
import { RecordCard } from './RecordCard';
import { TdaeTimeline } from './TdaeTimeline';

/** The period to deal with: until when, and how far it is. */
export function TdaeHomeBody({ tdaeRecord }: { tdaeRecord: TdaeRecord }) {
  const { t } = useTranslation();
  const navigation = useNavigation<Navigation>();
  const { sortKey, endDate } = tdaeRecord;

  // The two routes take different parameters. A declared record travels whole to the details
  // screen, while one still to be declared sends only its sortKey to the account selection, where
  // the funnel starts. A record without an end date simply loses the deadline line.
  return (
    <RecordCard
      onPress={() =>
        isDeclared(tdaeRecord)
          ? navigation.navigate('TDAE_DECLARATION_DETAILS', { tdaeRecord })
          : navigation.navigate('TDAE_DECLARATION_FUNNEL_ACCOUNT_SELECTION', { sortKey })
      }
    >
      <Typography.Text
        text={formatTdaePeriod(tdaeRecord)}
        role="heading"
        family="MONTSERRAT_BOLD"
        weight="H4"
      />
      {endDate && (
        <Typography.Text
          text={`${t('screens.services.urssaf.home.timeline.header.limitDate')}${formatTdaeEndDate(endDate)}`}
          family="MUKTA_REGULAR"
          weight="H5"
          color={THEME.info[500]}
        />
      )}
      <HorizontalSeparator />
      <TdaeTimeline tdaeRecord={tdaeRecord} />
    </RecordCard>
  );
}
