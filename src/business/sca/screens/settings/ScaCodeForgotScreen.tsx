/*
 * Tells whoever forgot the secret code to ask the support, in a small modal with the title of the
 * security settings. There is a single page and nothing to go back to, so the icon is fixed to the
 * cross.
 */
import { useTranslation } from '@/core/texts/I18n';
import { Cross } from '@/ui/icons/Cross';
import { EnumModalSize } from '@/ui/modals/EnumModalSize';
import { Modal } from '@/ui/modals/Modal';
import { ModalHeader } from '@/ui/modals/ModalHeader';
import { StepHeading } from '@/ui/steps/StepHeading';
import { AskSupport } from './AskSupport';

export function ScaCodeForgotScreen() {
  const { t } = useTranslation();
  return (
    <Modal size={EnumModalSize.MINI} backIcon={Cross}>
      <ModalHeader>
        <StepHeading title={t('screens.userSettings.security.title')} />
      </ModalHeader>
      <AskSupport
        title={t('screens.userSettings.security.scaCodeForgot.title')}
        desc={t('screens.userSettings.security.scaCodeForgot.desc')}
      />
    </Modal>
  );
}
