import { useNavigation } from '@react-navigation/native';
import { type ReactNode, useEffect, useState } from 'react';
import { View } from 'react-native';
import { useSelector } from 'react-redux';
import type { Navigation } from '@/app/routes/records';
import { submitCorporateOnboardingActivity } from '@/business/corporate/corporateActions';
import { selectIsActivityUnreported } from '@/business/corporate/corporateSelectors';
import { scaleUsingWidth } from '@/core/brand/scaling';
import { useNoWayBack } from '@/core/navigation/useNoWayBack';
import { useAsync } from '@/core/sagas/useAsync';
import { PageLoader } from '@/design-system/components/loaders/PageLoader';
import { GenericError } from '@/ui/block/GenericError';
import { TypeformEmbed } from '@/ui/forms/TypeformEmbed';
import { useFetchCorporateActivityDetails } from './useFetchCorporateActivityDetails';

const centred = (content: ReactNode) => (
  <View style={{ flex: 1, alignItems: 'center', justifyContent: 'center', padding: scaleUsingWidth(16) }}>
    {content}
  </View>
);

/** The questionnaire, which lies with the vendor of the forms: we only learn that it was sent. */
export function KYCActivityTypeformScreen() {
  const navigation = useNavigation<Navigation>();
  const { activityDetails, isFetchingCorporateActivityDetails, reload } = useFetchCorporateActivityDetails();
  const [uri, setUri] = useState<string>();
  // A form that is open stays: drawn anew, it would have lost its answers.
  if (!isFetchingCorporateActivityDetails && activityDetails?.uri && !uri) setUri(activityDetails.uri);

  // It may have been sent at an earlier visit.
  const [isSent, setIsSent] = useState(useSelector(selectIsActivityUnreported));
  const [report, reporting] = useAsync(submitCorporateOnboardingActivity, {
    // Nothing leads back to a questionnaire that was sent.
    onSuccess: () => navigation.reset({ index: 0, routes: [{ name: 'KYC_ACTIVITY_SUCCESS_FORM' }] }),
  });
  // Until this is noted, the next visit would begin with an empty one.
  useNoWayBack(reporting);

  useEffect(() => {
    if (isSent) report();
  }, [isSent, report]);

  if (isSent) return centred(reporting.error ? <GenericError onRefreshPress={report} /> : <PageLoader />);
  if (uri) {
    return (
      <View style={{ flex: 1, padding: scaleUsingWidth(16) }}>
        <TypeformEmbed url={uri} onSubmit={() => setIsSent(true)} />
      </View>
    );
  }
  return centred(
    isFetchingCorporateActivityDetails ? <PageLoader /> : <GenericError onRefreshPress={reload} />,
  );
}
