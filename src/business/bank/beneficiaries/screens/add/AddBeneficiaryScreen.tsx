/*
 * Takes a beneficiary whose IBAN was checked from the form, stores it as the receiver and opens
 * the verification step.
 */
import { useNavigation } from '@react-navigation/native';
import { useDispatch } from 'react-redux';
import type { Navigation } from '@/app/routes/records';
import {
  AddBeneficiaryWithoutBicForm,
  type CheckedBeneficiary,
} from '@/business/bank/beneficiaries/components/AddBeneficiaryWithoutBicForm';
import { setReceiver } from '@/business/bank/transfers/transferPageSlice';

/** Step of the funnel: a beneficiary who isn't saved yet. */
export function AddBeneficiaryScreen() {
  const dispatch = useDispatch();
  const { navigate } = useNavigation<Navigation>();

  function goOn(beneficiary: CheckedBeneficiary) {
    const { iban, nameAccount, ibanValidation } = beneficiary;
    dispatch(setReceiver({ iban, bic: ibanValidation.bic, nameAccount }));
    // The whole object travels along, because the next step shows the bank's name and address,
    // which the receiver doesn't get.
    navigate('CREATE_TRANSFER_ADD_BENEFICIARY_VERIFICATION', beneficiary);
  }
  return <AddBeneficiaryWithoutBicForm onSubmit={goOn} />;
}
