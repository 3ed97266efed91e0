/*
 * Frames the children it is given in a modal with a cross as back icon and a single confirming
 * button stretched across the footer. The button runs `goBackWithRef` itself, so a caller supplies
 * the body alone and needs no handler for leaving the modal.
 */
import type { ReactNode } from 'react';
import { scaleUsingWidth } from '@/core/brand/scaling';
import { goBackWithRef } from '@/core/navigation/navigationHelpers';
import { useTranslation } from '@/core/texts/I18n';
import { Buttons } from '@/design-system/components/buttons/Buttons';
import { Cross } from '@/ui/icons/Cross';
import { Modal } from '@/ui/modals/Modal';
import { ModalBody } from '@/ui/modals/ModalBody';
import { ModalFooter } from '@/ui/modals/ModalFooter';

/** Shows a notice of the bank tab by itself. */
export function NoticeModal({ children }: { children: ReactNode }) {
  const { t } = useTranslation();
  return (
    <Modal backIcon={Cross}>
      <ModalBody>{children}</ModalBody>
      <ModalFooter style={{ paddingHorizontal: scaleUsingWidth(16) }}>
        <Buttons.Primary
          label={t('common.understood')}
          withoutSpacing
          noMargin
          onPress={goBackWithRef}
          style={{ alignSelf: 'stretch' }}
        />
      </ModalFooter>
    </Modal>
  );
}
