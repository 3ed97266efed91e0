/*
 * Shows the form for a beneficiary in a modal with a cross as its back icon. It keeps no state and
 * reads no route parameters, so it looks the same under each route name that loads it.
 * `goBackWithRef` is handed to the form as its submit handler, which makes going back the modal's
 * whole reaction to a submission.
 */
import { AddBeneficiaryForm } from '@/business/bank/beneficiaries/components/AddBeneficiaryForm';
import { goBackWithRef } from '@/core/navigation/navigationHelpers';
import { useTranslation } from '@/core/texts/I18n';
import { Typography } from '@/design-system/components/typography/Typography';
import { KeyboardAwareScrollViewWrapper } from '@/ui/containers/KeyboardAwareScrollViewWrapper';
import { Cross } from '@/ui/icons/Cross';
import { Modal } from '@/ui/modals/Modal';
import { ModalHeader } from '@/ui/modals/ModalHeader';

/** The form with the BIC by itself. Nothing keeps what is typed in it. */
export function AddBeneficiaryModal() {
  const { t } = useTranslation();
  return (
    <Modal backIcon={Cross}>
      <KeyboardAwareScrollViewWrapper>
        <ModalHeader>
          <Typography.Text
            text={t('screens.addBeneficiary.title')}
            role="heading"
            family="MUKTA_BOLD"
            weight="H4"
            centered
          />
        </ModalHeader>
        <AddBeneficiaryForm onSubmit={goBackWithRef} />
      </KeyboardAwareScrollViewWrapper>
    </Modal>
  );
}
