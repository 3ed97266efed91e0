/*
 * Asks whether the company already exists and leads on by the answer. A press saves the answer
 * through `usePatchIsDeclaredExisting`; then yes goes to the next step of the funnel and no opens
 * the modal for founding a company. Somebody whose yes is already on file is sent on when the step
 * mounts.
 */
import { useFocusEffect, useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';
import { useSelector } from 'react-redux';
import type { Navigation } from '@/app/routes/records';
import { selectCorporate } from '@/business/corporate/corporateSelectors';
import { useFirebaseLogEvent } from '@/core/analytics/useFirebaseLogEvent';
import { useAsync } from '@/core/sagas/useAsync';
import { useTranslation } from '@/core/texts/I18n';
import { Buttons } from '@/design-system/components/buttons/Buttons';
import { PicturePage } from '@/ui/pages/PicturePage';
import { OnboardingRocket } from '@/ui/pictures/OnboardingRocket';
import type { StepPageProps } from '@/ui/steps/StepNavigatorDeprecated';
import { usePatchIsDeclaredExisting } from './usePatchIsDeclaredExisting';

/** Leads those who still have to found their company to the partner who helps with it. */
export function OnboardingCorporateLegalPlace({ onFocus, goToNextPage }: StepPageProps) {
  const { t } = useTranslation();
  const navigation = useNavigation<Navigation>();
  const { logFirebaseEvent } = useFirebaseLogEvent();
  // Undefined while no company is in the store, which the effect below treats like no answer: the
  // question stays.
  const isDeclaredExisting = useSelector(selectCorporate)?.isDeclaredExisting;
  const { patchIsDeclaredExisting, selectedValue } = usePatchIsDeclaredExisting();
  const [answer, { isLoading }] = useAsync(
    async (isExisting: boolean) => {
      // The saving comes first and the answer is handed on afterwards, so that `onSuccess` can
      // tell yes from no. Without a company id the patch returns at once and the user still goes
      // on.
      await patchIsDeclaredExisting(isExisting);
      return isExisting;
    },
    { onSuccess: (isExisting) => (isExisting ? goToNextPage() : navigation.navigate('MODAL_LEGAL_PLACE')) },
  );
  useFocusEffect(onFocus);

  // biome-ignore lint/correctness/useExhaustiveDependencies: an earlier answer counts once, or nobody could come back to change it
  useEffect(() => {
    // Runs at mount only. The step stays mounted beneath the search, so coming back neither logs
    // the start again nor pushes the user forward.
    logFirebaseEvent('company_info_started');
    if (isDeclaredExisting) goToNextPage();
  }, []);

  // Both buttons are blocked during the save, but only the one whose value equals `selectedValue`
  // shows the loader.
  return (
    <PicturePage
      picture={<OnboardingRocket />}
      title={t('onboardingCorporate.legalPlace.headline')}
      text={t('onboardingCorporate.legalPlace.infos')}
    >
      {[true, false].map((isExisting) => (
        <Buttons.Secondary
          key={String(isExisting)}
          label={t(isExisting ? 'common.yes' : 'common.no')}
          withoutSpacing
          disabled={isLoading}
          loading={isLoading && selectedValue === isExisting}
          onPress={() => answer(isExisting)}
        />
      ))}
    </PicturePage>
  );
}
