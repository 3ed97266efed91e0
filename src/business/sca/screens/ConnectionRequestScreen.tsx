import { useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { ActionRequest } from '@/business/sca/components/ActionRequest';
import { useGetDeviceName } from '@/business/sca/hooks/useGetDeviceName';
import { useHandleAction } from '@/business/sca/hooks/useHandleAction';
import { ScaActionType } from '@/business/sca/scaConstants';
import { selectDeviceSerialNumber } from '@/business/sca/scaSelectors';
import { enterApplication } from '@/business/user/enterApplication';
import { UserApi } from '@/business/user/UserApi';
import { selectConnectionActionId } from '@/business/user/userSelectors';
import { setAuthenticatedUser } from '@/business/user/userSlice';
import { useInterval } from '@/core/app-state/useInterval';
import { navigationRef } from '@/core/navigation/navigationRef';
import { useReplaceModal } from '@/core/navigation/useReplaceModal';
import { useAsync } from '@/core/sagas/useAsync';
import { Cross } from '@/ui/icons/Cross';
import { Modal } from '@/ui/modals/Modal';
import { ModalHeader } from '@/ui/modals/ModalHeader';

/** Milliseconds: an approval may take five minutes, and then has to get here. */
const PATIENCE = 330_000;

/** How often the user's record is asked for, and the milliseconds between: phones lose their network for a moment. */
const TRIES = 3;
const PAUSE = 3000;

/** A sign-in on another phone than the main one, which has to approve it. */
export function ConnectionRequestScreen() {
  const dispatch = useDispatch();
  const replaceModal = useReplaceModal();
  const actionId = useSelector(selectConnectionActionId) ?? '';
  const deviceName = useGetDeviceName();
  const deviceSerialNumber = useSelector(selectDeviceSerialNumber);

  const [openedAt] = useState(Date.now);
  const expire = () => replaceModal('MODAL_CONNECTION_EXPIRED');

  const [failures, setFailures] = useState(0);
  // The credentials have to tell of the approval before anything is loaded with them.
  const [enter] = useAsync(() => UserApi.getUser({ deviceName, deviceSerialNumber, actionId }), {
    onSuccess(user) {
      // By the clock, as timers halt in the background: somebody else may have taken up the phone.
      if (Date.now() - openedAt > PATIENCE) return expire();
      dispatch(setAuthenticatedUser({ user }));
      enterApplication(dispatch, ['TABBAR']);
      navigationRef.navigate('MODAL_CONNECTION_SUCCESS');
    },
    onError() {
      if (failures + 1 < TRIES) setFailures(failures + 1);
      else replaceModal('MODAL_TECHNICAL_ERROR');
    },
  });
  useInterval(enter, failures > 0 ? PAUSE : null);

  const { mainDeviceName } = useHandleAction({
    actionId,
    actionApproved: enter,
    actionRejected: () => replaceModal('MODAL_CONNECTION_REJECTED'),
    actionExpired: expire,
  });

  return (
    <Modal backIcon={Cross}>
      <ModalHeader />
      <ActionRequest type={ScaActionType.CONNECTION} mainDeviceName={mainDeviceName} />
    </Modal>
  );
}
