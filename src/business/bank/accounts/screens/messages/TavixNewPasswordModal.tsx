/*
 * Puts the new-password content into `NoticeModal`, which supplies the button for leaving.
 */
import { TavixNewPassword } from '@/business/bank/accounts/components/TavixNewPassword';
import { NoticeModal } from './NoticeModal';

export function TavixNewPasswordModal() {
  return (
    <NoticeModal>
      <TavixNewPassword />
    </NoticeModal>
  );
}
