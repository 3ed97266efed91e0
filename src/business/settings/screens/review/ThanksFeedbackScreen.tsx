/*
 * Thanks the user at the end of the prompt, after UnhappyFeedbackScreen was left without an
 * opinion. Its single button closes the modal.
 */
import { useCloseModal } from '@/core/navigation/useCloseModal';
import { useTranslation } from '@/core/texts/I18n';
import { Buttons } from '@/design-system/components/buttons/Buttons';
import { Congratulations } from '@/ui/pictures/Congratulations';
import type { StepPageProps } from '@/ui/steps/StepNavigatorDeprecated';
import { ReviewPage } from './ReviewPage';

const TEXTS = 'screens.reviewStore.thanksFeedback';

/**
 * Leaves goToPage unused, since no step comes after this one.
 */
export function ThanksFeedbackScreen({ onFocus }: StepPageProps) {
  const { t } = useTranslation();
  const { closeModal } = useCloseModal();
  return (
    <ReviewPage
      onFocus={onFocus}
      picture={<Congratulations />}
      title={t(`${TEXTS}.title`)}
      lines={[t(`${TEXTS}.desc`)]}
    >
      <Buttons.Primary noMargin label={t(`${TEXTS}.button`)} onPress={closeModal} />
    </ReviewPage>
  );
}
