/*
 * Lets the customer pick a beneficiary for a transfer or go on to add one. A pick is stored as the
 * receiver and leads to the amount; adding leaves the receiver as it is.
 */
import { useIsFocused, useNavigation } from '@react-navigation/native';
import { useCallback } from 'react';
import { useDispatch } from 'react-redux';
import type { Navigation } from '@/app/routes/records';
import type { Beneficiary } from '@/business/bank/beneficiaries/beneficiariesTypes';
import { BeneficiariesContainer } from '@/business/bank/beneficiaries/components/BeneficiariesContainer';
import { setReceiver } from '@/business/bank/transfers/transferPageSlice';
import { useTranslation } from '@/core/texts/I18n';

/** Step of the funnel: who gets the money. */
export function BeneficiaryTransferListScreen() {
  const { t } = useTranslation();
  const dispatch = useDispatch();
  const { navigate } = useNavigation<Navigation>();

  const choose = useCallback(
    (beneficiary: Beneficiary) => {
      dispatch(setReceiver(beneficiary));
      navigate('CREATE_TRANSFER_AMOUNT');
    },
    [dispatch, navigate],
  );
  const add = useCallback(() => navigate('CREATE_TRANSFER_ADD_BENEFICIARY'), [navigate]);

  // Each return begins with all beneficiaries.
  if (!useIsFocused()) return null;
  // Losing focus unmounts this container, and the state it keeps locally goes with it. The hooks
  // stand above the early return, so they run in the same order with and without focus.
  return (
    <BeneficiariesContainer
      searchInputPlaceholder={t('screens.transfer.who_is_the_beneficiary')}
      onAddBeneficiary={add}
      onPressBeneficiary={choose}
    />
  );
}
