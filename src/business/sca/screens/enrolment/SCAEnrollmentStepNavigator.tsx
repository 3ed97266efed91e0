/*
 * Runs the enrolment as a series of steps inside one modal: SMS check, consent, choice and
 * repetition of the secret code, biometrics, success. The steps share one ref of codes, handed to
 * each as a prop. The step in front decides the heading, the progress and the icon that leads
 * back.
 */
import { useRef, useState } from 'react';
import type { EnrollmentCodes } from '@/business/sca/screens/enrolment/EnrollmentCodes';
import { useTranslation } from '@/core/texts/I18n';
import { ArrowLeft } from '@/ui/icons/ArrowLeft';
import { Cross } from '@/ui/icons/Cross';
import { Modal } from '@/ui/modals/Modal';
import { ModalBody } from '@/ui/modals/ModalBody';
import { ModalHeader } from '@/ui/modals/ModalHeader';
import { StepHeading } from '@/ui/steps/StepHeading';
import { StepNavigatorDeprecated } from '@/ui/steps/StepNavigatorDeprecated';
import { useStepNavigatorDeprecated } from '@/ui/steps/useStepNavigatorDeprecated';
import { EnrollmentAcceptScreen } from './EnrollmentAcceptScreen';
import { EnrollmentCodeCreation } from './EnrollmentCodeCreation';
import { EnrollmentCodeValidation } from './EnrollmentCodeValidation';
import { EnrollmentScaBiometrics } from './EnrollmentScaBiometrics';
import { EnrollmentSuccessScreen } from './EnrollmentSuccessScreen';
import { VerifyPhoneNumber } from './VerifyPhoneNumber';

/**
 * The order is the path of the user, and step is the share of the progress shown in the heading.
 * The title is only the middle of a text key: smsVerification becomes
 * sca.smsVerification.stepName. Because of as const these keys stay literal types.
 */
const STEPS = [
  { route: 'ENROLLMENT_VERIFY_PHONE', step: 0.2, title: 'smsVerification', component: VerifyPhoneNumber },
  { route: 'ENROLLMENT_ACCEPT', step: 0.4, title: 'enrollmentAccept', component: EnrollmentAcceptScreen },
  {
    route: 'ENROLLMENT_CODE_CREATION',
    step: 0.6,
    title: 'enrollmentAccept',
    component: EnrollmentCodeCreation,
  },
  {
    route: 'ENROLLMENT_CODE_VALIDATION',
    step: 0.7,
    title: 'enrollmentAccept',
    component: EnrollmentCodeValidation,
  },
  {
    route: 'ENROLLMENT_SCA_BIOMETRICS',
    step: 0.8,
    title: 'enrollmentSuccess',
    component: EnrollmentScaBiometrics,
  },
  { route: 'ENROLLMENT_SUCCESS', step: 1, title: 'enrollmentSuccess', component: EnrollmentSuccessScreen },
] as const;

/** Whatever came before these can't be taken back, or lies outside. */
const CLOSING_STEPS = ['ENROLLMENT_VERIFY_PHONE', 'ENROLLMENT_ACCEPT', 'ENROLLMENT_SUCCESS'];

/** Makes this phone the one that approves the user's operations. */
export function SCAEnrollmentStepNavigator() {
  const { t } = useTranslation();
  // A ref, so that one step can write a code and a later one read it without a new render. It
  // lives as long as the modal: opening the enrolment again starts with fresh codes.
  const codes: EnrollmentCodes = useRef({ pinCode: '' });
  // Built once, by the initialiser of the state, so that the navigator gets the same array on
  // every render. The titles are therefore translated when the modal opens, and not again.
  const [steps] = useState(() =>
    STEPS.map(({ title, ...step }) => ({ ...step, title: t(`sca.${title}.stepName`), props: { codes } })),
  );
  const { step, onStepChange } = useStepNavigatorDeprecated(steps);
  return (
    <Modal backIcon={CLOSING_STEPS.includes(step.route) ? Cross : ArrowLeft}>
      <ModalHeader>
        <StepHeading title={step.title} step={step.step} />
      </ModalHeader>
      <ModalBody padding={0}>
        <StepNavigatorDeprecated routes={steps} onStepChange={onStepChange} />
      </ModalBody>
    </Modal>
  );
}
