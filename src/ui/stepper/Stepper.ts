/*
 * Groups the stepper's two public parts under one name.
 */
import { StepperContainer } from './StepperContainer';
import { StepperStep } from './StepperStep';

export const Stepper = { Container: StepperContainer, Step: StepperStep };
