/*
 * Gives a dissatisfied user two ways on. Declining to comment reports an event and moves to the
 * thanks inside the same modal, whereas agreeing triggers the survey event, reports another event
 * and closes the modal. The survey event's name comes from the brand's configuration.
 */
import { useDispatch } from 'react-redux';
import { EnumReviewZeltoStoreRoute } from '@/app/routes/routeNames';
import { useSurvicateTriggerEvent } from '@/business/settings/hooks/useSurvicateTriggerEvent';
import { AvailableSoon } from '@/business/settings/pictures/AvailableSoon';
import { EnumTrackedEvents } from '@/core/analytics/EnumTrackedEvents';
import { trackEvent } from '@/core/analytics/trackEvent';
import { BRAND_CONFIG } from '@/core/brand/brandConfig';
import { useCloseModal } from '@/core/navigation/useCloseModal';
import { useTranslation } from '@/core/texts/I18n';
import { Buttons } from '@/design-system/components/buttons/Buttons';
import type { StepPageProps } from '@/ui/steps/StepNavigatorDeprecated';
import { ReviewPage } from './ReviewPage';

const TEXTS = 'screens.reviewStore.unhappyFeedback';

/** Asks those who aren't satisfied what is wrong, if they wish to tell. */
export function UnhappyFeedbackScreen({ onFocus, goToPage }: StepPageProps) {
  const { t } = useTranslation();
  const dispatch = useDispatch();
  const { closeModal } = useCloseModal();
  // The hook only receives the event's name here; triggerEvent is called later, from
  // tellWhatIsWrong.
  const { triggerEvent } = useSurvicateTriggerEvent({
    actionName: BRAND_CONFIG.survicateEvents.DISAPPOINTED_USER,
  });

  // The modal stays open, because ThanksFeedbackScreen brings the button that closes it.
  function leaveWithoutOpinion() {
    dispatch(trackEvent(EnumTrackedEvents.ZELTO_SATISFACTION_WAITING));
    goToPage(EnumReviewZeltoStoreRoute.THANKS_FEEDBACK);
  }

  // Skips the thanks. The survey event goes first, while this page and its hook are still mounted;
  // closing the modal comes last.
  function tellWhatIsWrong() {
    triggerEvent();
    dispatch(trackEvent(EnumTrackedEvents.ZELTO_NOT_SATISFIED));
    closeModal();
  }

  return (
    <ReviewPage
      onFocus={onFocus}
      picture={<AvailableSoon />}
      title={t(`${TEXTS}.title`)}
      lines={[t(`${TEXTS}.desc1`), t(`${TEXTS}.desc2`)]}
    >
      <Buttons.Secondary label={t(`${TEXTS}.button1`)} onPress={leaveWithoutOpinion} />
      <Buttons.Secondary label={t(`${TEXTS}.button2`)} onPress={tellWhatIsWrong} />
    </ReviewPage>
  );
}
