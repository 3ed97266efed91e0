/*
 * Wraps the rating prompt's steps in a small modal. The question leads either to the rating, which
 * ends the modal, or to the feedback, from which the thanks may follow. The hook and the navigator
 * share the list of pages, and the navigator reports its moves through onStepChange, from which
 * the modal picks its icon and back action.
 */
import { EnumReviewZeltoStoreRoute } from '@/app/routes/routeNames';
import { THEME } from '@/core/brand/theme';
import { useCloseModal } from '@/core/navigation/useCloseModal';
import { ArrowLeft } from '@/ui/icons/ArrowLeft';
import { Cross } from '@/ui/icons/Cross';
import { EnumModalSize } from '@/ui/modals/EnumModalSize';
import { Modal } from '@/ui/modals/Modal';
import { ModalBody } from '@/ui/modals/ModalBody';
import { StepNavigatorDeprecated } from '@/ui/steps/StepNavigatorDeprecated';
import { type StepRoute, useStepNavigatorDeprecated } from '@/ui/steps/useStepNavigatorDeprecated';
import { RateZeltoScreen } from './RateZeltoScreen';
import { ReviewZeltoScreen } from './ReviewZeltoScreen';
import { ThanksFeedbackScreen } from './ThanksFeedbackScreen';
import { UnhappyFeedbackScreen } from './UnhappyFeedbackScreen';

const { REVIEW_ZELTO, RATE_ZELTO, UNHAPPY_FEEDBACK, THANKS_FEEDBACK } = EnumReviewZeltoStoreRoute;

/**
 * The rating and the feedback are alternatives, so both stand at 2/3; the thanks complete the way
 * with 1. A new page needs an entry here before goToPage can lead to it.
 */
const PAGES: StepRoute[] = [
  { route: REVIEW_ZELTO, step: 1 / 3, component: ReviewZeltoScreen },
  { route: RATE_ZELTO, step: 2 / 3, component: RateZeltoScreen },
  { route: UNHAPPY_FEEDBACK, step: 2 / 3, component: UnhappyFeedbackScreen },
  { route: THANKS_FEEDBACK, step: 1, component: ThanksFeedbackScreen },
];

/** Asks the user for a rating after a success. */
export function ReviewZeltoStoreModalScreen() {
  // On the first and last steps the icon is a cross, in between an arrow.
  const { isFirstStep, isLastStep, onStepChange } = useStepNavigatorDeprecated(PAGES);
  const { closeModal } = useCloseModal();
  return (
    <Modal
      size={EnumModalSize.SMALL}
      backIcon={isFirstStep || isLastStep ? Cross : ArrowLeft}
      // Back from the thanks would be the question again.
      additionalBackAction={isLastStep ? closeModal : undefined}
    >
      <ModalBody padding={0}>
        <StepNavigatorDeprecated
          routes={PAGES}
          onStepChange={onStepChange}
          style={{ backgroundColor: THEME.white }}
        />
      </ModalBody>
    </Modal>
  );
}
