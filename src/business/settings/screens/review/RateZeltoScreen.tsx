/*
 * Offers a satisfied user the choice between rating now and leaving it for later. Either answer
 * reports its own event and closes the whole modal, so no further step follows; only the first one
 * calls reviewStore. The page itself is drawn by ReviewPage, which also receives the onFocus of
 * the step navigator.
 */
import { useDispatch, useSelector } from 'react-redux';
import { useReviewStore } from '@/business/settings/hooks/useReviewStore';
import { selectAuthenticatedUser } from '@/business/user/userSelectors';
import { EnumTrackedEvents } from '@/core/analytics/EnumTrackedEvents';
import { trackEvent } from '@/core/analytics/trackEvent';
import { useCloseModal } from '@/core/navigation/useCloseModal';
import { useTranslation } from '@/core/texts/I18n';
import { Buttons } from '@/design-system/components/buttons/Buttons';
import { Congratulations } from '@/ui/pictures/Congratulations';
import type { StepPageProps } from '@/ui/steps/StepNavigatorDeprecated';
import { ReviewPage } from './ReviewPage';

const TEXTS = 'screens.reviewStore.rateApp';

/** Sends those who are satisfied to the store. */
export function RateZeltoScreen({ onFocus }: StepPageProps) {
  const { t } = useTranslation();
  const dispatch = useDispatch();
  const { closeModal } = useCloseModal();
  const { reviewStore, isLoading } = useReviewStore();
  // Without a user or a first name, the title is still translated, with an empty name in it.
  const firstName = useSelector(selectAuthenticatedUser)?.firstName ?? '';

  function rate() {
    dispatch(trackEvent(EnumTrackedEvents.STORE_RATING_OK));
    // Before the modal closes: a closed page gives no order.
    reviewStore();
    // Runs in the same press, without waiting for reviewStore to finish.
    closeModal();
  }

  // Leaves the store alone; the event is what sets this answer apart from a modal that was merely
  // closed.
  function wait() {
    dispatch(trackEvent(EnumTrackedEvents.STORE_RATING_WAITING));
    closeModal();
  }

  return (
    <ReviewPage
      onFocus={onFocus}
      picture={<Congratulations />}
      title={t(`${TEXTS}.title`, { firstName })}
      lines={[t(`${TEXTS}.desc1`), t(`${TEXTS}.desc2`)]}
      stars={t(`${TEXTS}.desc3`)}
    >
      <Buttons.Primary noMargin label={t(`${TEXTS}.primaryCta`)} loading={isLoading} onPress={rate} />
      <Buttons.Secondary label={t(`${TEXTS}.secondaryCta`)} onPress={wait} />
    </ReviewPage>
  );
}
