/*
 * Frames the VAT form as a modal, with a title and a cross as its back icon. The form goes back by
 * itself after a save, so nothing is passed to it.
 */
import { useTranslation } from '@/core/texts/I18n';
import { Cross } from '@/ui/icons/Cross';
import { Modal } from '@/ui/modals/Modal';
import { ModalBody } from '@/ui/modals/ModalBody';
import { ModalTitle } from '@/ui/modals/ModalTitle';
import { DocumentParametersVat } from './DocumentParametersVat';

export function DocumentParametersVatModal() {
  const { t } = useTranslation();
  return (
    <Modal backIcon={Cross}>
      <ModalTitle text={t('screens.documentsParameters.vat.label')} />
      <ModalBody padding={0} containerStyle={{ justifyContent: 'flex-start' }}>
        <DocumentParametersVat />
      </ModalBody>
    </Modal>
  );
}
