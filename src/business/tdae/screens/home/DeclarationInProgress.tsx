/*
 * Chooses what the tab of current declarations shows: the refused mandate, a notice that nothing
 * is open, or one record with its footer. Both the mandate status and the records come from the
 * store.
 */
import { ScrollView } from 'react-native';
import { useSelector } from 'react-redux';
import { TDAEStatus } from '@/business/tdae/tdaeConstants';
import { selectInProgressRecords, selectTdaeCorporateInfoStatus } from '@/business/tdae/tdaeSelectors';
import { scaleUsingHeight, scaleUsingWidth } from '@/core/brand/scaling';
import { useTranslation } from '@/core/texts/I18n';
import { DeclarationMandateRefused } from './DeclarationMandateRefused';
import { DeclarationNotAvailable } from './DeclarationNotAvailable';
import { TdaeHomeBody } from './TdaeHomeBody';
import { TdaeHomeFooter } from './TdaeHomeFooter';

export function DeclarationInProgress() {
  const { t } = useTranslation();
  const status = useSelector(selectTdaeCorporateInfoStatus);
  // One period at a time: the server lists the one to deal with last.
  const record = useSelector(selectInProgressRecords).at(-1);

  // This comes before the look at the record, so a refused mandate hides even a period that is
  // still open.
  if (status === TDAEStatus.Refused) return <DeclarationMandateRefused />;
  // For an empty list at(-1) gives undefined, which ends up here. With records A and B, B is the
  // one shown below.
  if (!record) {
    return (
      <DeclarationNotAvailable
        title={t('screens.services.urssaf.home.declarationNotOpen.title')}
        text={t('screens.services.urssaf.home.declarationNotOpen.text')}
      />
    );
  }
  return (
    <ScrollView
      showsVerticalScrollIndicator={false}
      contentContainerStyle={{ gap: scaleUsingHeight(24), padding: scaleUsingWidth(16) }}
    >
      <TdaeHomeBody tdaeRecord={record} />
      <TdaeHomeFooter />
    </ScrollView>
  );
}
