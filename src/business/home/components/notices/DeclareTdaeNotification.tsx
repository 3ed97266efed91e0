/*
 * Draws a tile that leads to the declarations among the services. For several records its label is
 * a fixed text; for a single one `describePeriod` builds it from the record. Whether the tile
 * appears at all is decided by `HomeNotices`.
 */
import { useNavigation } from '@react-navigation/native';
import type { Navigation } from '@/app/routes/records';
import { TDAEPeriodicity } from '@/business/tdae/tdaeConstants';
import { extractTdaePeriod } from '@/business/tdae/tdaePeriods';
import type { TdaeRecord } from '@/business/tdae/tdaeTypes';
import { t, useTranslation } from '@/core/texts/I18n';
import { IconsWithLabel } from '@/design-system/components/buttons/IconsWithLabel';
import { ArrowRight } from '@/ui/icons/ArrowRight';
import { DocumentText } from '@/ui/icons/DocumentText';

/** The period to declare. Its own rhythm counts: the company may have changed to another since. */
function describePeriod(record?: TdaeRecord): string | undefined {
  // Without a rhythm there is no period to name: the tile then has its title alone.
  if (!record || record.periodicity === TDAEPeriodicity.Undefined) return undefined;
  const { trimester, ordinal, year, month } = extractTdaePeriod(record);
  // The rhythm picks the text, the other values fill it in. A quarterly record with trimester 1 of
  // 2024 gives "1er trimestre 2024"; for April the vowel form makes "mois d’avril" instead of
  // "mois de".
  return t(`screens.home.declareTdaeNotification.description.${record.periodicity}`, {
    trimester,
    ordinal: t(`common.ordinal.${ordinal}`),
    year,
    month,
    // Avril, août, octobre.
    context: /^[ao]/.test(month) ? 'vowel' : undefined,
  });
}

type DeclareTdaeNotificationProps = {
  hasMultipleTdaeRecordsToDeclare: boolean;
  recordToDeclare?: TdaeRecord;
};

/** Reminds of a turnover that is to be declared. */
export function DeclareTdaeNotification({
  hasMultipleTdaeRecordsToDeclare,
  recordToDeclare,
}: DeclareTdaeNotificationProps) {
  const { t } = useTranslation();
  const { navigate } = useNavigation<Navigation>();
  return (
    <IconsWithLabel
      leftIcon={DocumentText}
      rightIcon={ArrowRight}
      title={t('screens.home.declareTdaeNotification.title')}
      label={
        hasMultipleTdaeRecordsToDeclare
          ? t('screens.home.declareTdaeNotification.description.multiple')
          : describePeriod(recordToDeclare)
      }
      onPress={() => navigate('SERVICES_ROOT', { screen: 'SERVICES_TDAE' })}
    />
  );
}
