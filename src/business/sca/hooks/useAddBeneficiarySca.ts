import { CommonActions, useNavigation } from '@react-navigation/native';
import { useDispatch, useSelector } from 'react-redux';
import type { Navigation } from '@/app/routes/records';
import { createBeneficiary } from '@/business/bank/beneficiaries/beneficiariesActions';
import type { NewBeneficiary } from '@/business/bank/beneficiaries/beneficiariesTypes';
import { selectReceiver } from '@/business/bank/transfers/transfersSelectors';
import { useGuardedOperation } from '@/business/sca/hooks/useGuardedOperation';
import { EnumScaActionEvents, MDMessageType } from '@/business/sca/scaConstants';
import { alertOf } from '@/core/alerts/alertOf';
import { trackAmplitude } from '@/core/analytics/trackAmplitude';
import { useFeatureFlipping } from '@/core/features/useFeatureFlipping';
import { useReplaceModal } from '@/core/navigation/useReplaceModal';

/** Saves the beneficiary that was typed, with the customer's approval; without `scaEnabled` it does nothing. */
export function useAddBeneficiarySca() {
  const dispatch = useDispatch();
  const { canUseSca } = useFeatureFlipping();
  const receiver = useSelector(selectReceiver);
  const navigation = useNavigation<Navigation>();
  const replaceModal = useReplaceModal();
  const reject = () =>
    replaceModal('MODAL_ADD_BENEFICIARY_REJECTED', { beneficiaryName: receiver?.nameAccount });

  const operation = useGuardedOperation({
    isEnabled: canUseSca,
    knownActionId: receiver?.actionId,
    marks: {
      isAlike: ({ type, signDataConverted }) =>
        type === MDMessageType.ADD_BENEFECIARY && signDataConverted?.iban === receiver?.iban,
      // The IBAN says more than any name.
      namesReceiver: () => true,
    },
    send: (approval) => createBeneficiary({ ...(receiver as NewBeneficiary), ...approval }),
    onCarriedOut() {
      trackAmplitude({
        eventType: EnumScaActionEvents.SCA_ADD_BENEFICIARY_SUCCESS,
        eventCategory: 'APPSTATE',
      });
      navigation.navigate('CREATE_TRANSFER_BENEFICIARY_CONFIRMATION');
    },
    onFailed(error) {
      // The saga says nothing of a refusal, which forms tell below their fields.
      dispatch(alertOf(error, 'errors.front.add_beneficiary_failed'));
      // The step before can try again. Not `goBack`: the PIN step holds the user while it waits for a reply, which may
      // never come.
      navigation.dispatch((state) =>
        CommonActions.reset({ ...state, index: state.index - 1, routes: state.routes.slice(0, -1) }),
      );
    },
    onRefused: reject,
    onExpired: () => replaceModal('MODAL_ADD_BENEFICIARY_EXPIRED'),
    onStuck: reject,
  });
  return { ...operation, scaEnabled: canUseSca };
}
