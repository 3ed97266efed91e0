/*
 * Hands the name from the route to the notice; with no params the name is undefined and the modal
 * still opens.
 */
import type { ScreenProps } from '@/app/routes/records';
import { TavixConfirmationNeeded } from '@/business/bank/accounts/components/TavixConfirmationNeeded';
import { NoticeModal } from './NoticeModal';

export function TavixConfirmationNeededModal({ route }: ScreenProps<'MODAL_TAVIX_USER_ACTION_REQUIRED'>) {
  return (
    <NoticeModal>
      <TavixConfirmationNeeded providerName={route.params?.name} />
    </NoticeModal>
  );
}
