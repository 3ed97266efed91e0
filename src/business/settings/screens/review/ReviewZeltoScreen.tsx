/*
 * Puts the yes-or-no question that opens the rating prompt. Yes leads to the rating step and no to
 * the feedback step, both within the same modal. Merely showing the page marks the prompt as seen.
 */
import { useEffect } from 'react';
import { EnumReviewZeltoStoreRoute } from '@/app/routes/routeNames';
import { PhoneWithLogo } from '@/business/settings/pictures/PhoneWithLogo';
import { logException } from '@/core/errors/logging';
import { TutorialsStorage } from '@/core/storage/TutorialsStorage';
import { useTranslation } from '@/core/texts/I18n';
import { Buttons } from '@/design-system/components/buttons/Buttons';
import type { StepPageProps } from '@/ui/steps/StepNavigatorDeprecated';
import { ReviewPage } from './ReviewPage';

/**
 * goToPage takes these route names, so both must be listed in the PAGES of
 * ReviewZeltoStoreModalScreen.
 */
const { RATE_ZELTO, UNHAPPY_FEEDBACK } = EnumReviewZeltoStoreRoute;

export function ReviewZeltoScreen({ onFocus, goToPage }: StepPageProps) {
  const { t } = useTranslation();
  // Whatever the user answers, nobody is asked again on this phone.
  useEffect(() => {
    // Not waited for, so the question appears at once; a failed write is logged and doesn't
    // disturb the user.
    TutorialsStorage.setHasSeen('HAS_SEEN_REVIEW_ZELTO_STORE_MODAL').catch(logException);
  }, []);

  return (
    <ReviewPage
      onFocus={onFocus}
      picture={<PhoneWithLogo />}
      title={t('screens.reviewStore.reviewApp.title')}
      lines={[t('screens.reviewStore.reviewApp.desc')]}
    >
      <Buttons.Secondary label={t('common.yes')} onPress={() => goToPage(RATE_ZELTO)} />
      <Buttons.Secondary label={t('common.no')} onPress={() => goToPage(UNHAPPY_FEEDBACK)} />
    </ReviewPage>
  );
}
