/*
 * Shows the pages of a card order in a modal whose heading and progress follow the current page.
 * The same `PAGES` go to the hook and to the navigator, so both speak of the same steps. The first
 * page has a cross as its back icon, the later ones an arrow.
 */
import { ArrowLeft } from '@/ui/icons/ArrowLeft';
import { Cross } from '@/ui/icons/Cross';
import { Modal } from '@/ui/modals/Modal';
import { ModalHeader } from '@/ui/modals/ModalHeader';
import { StepHeading } from '@/ui/steps/StepHeading';
import { StepNavigatorDeprecated } from '@/ui/steps/StepNavigatorDeprecated';
import { useStepNavigatorDeprecated } from '@/ui/steps/useStepNavigatorDeprecated';
import { getOrderPages } from './orderPages';
import { ValidRequestNewCardScreen } from './ValidRequestNewCardScreen';

/**
 * Built once at import, so the list stays the same from render to render. Progress is given by
 * position: 0.2 for the address, 0.8 for the recap.
 */
const PAGES = getOrderPages({ steps: [0.2, 0.4, 0.6, 0.8], recap: ValidRequestNewCardScreen });

/** Whoever has an account orders another card for it. */
export function RequestNewCardScreen() {
  const { step, isFirstStep, onStepChange } = useStepNavigatorDeprecated(PAGES);
  return (
    <Modal backIcon={isFirstStep ? Cross : ArrowLeft}>
      <ModalHeader>
        <StepHeading title={step.title} step={step.step} />
      </ModalHeader>
      <StepNavigatorDeprecated routes={PAGES} onStepChange={onStepChange} />
    </Modal>
  );
}
