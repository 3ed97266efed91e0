/*
 * Hands the book to BeneficiariesContainer and answers its two callbacks. A press on an entry
 * saves that beneficiary as the transfer's receiver and opens the details; adding one enters the
 * transfer flow at its step for a new beneficiary.
 */
import { useNavigation } from '@react-navigation/native';
import { useCallback } from 'react';
import { useDispatch } from 'react-redux';
import type { Navigation } from '@/app/routes/records';
import type { Beneficiary } from '@/business/bank/beneficiaries/beneficiariesTypes';
import { BeneficiariesContainer } from '@/business/bank/beneficiaries/components/BeneficiariesContainer';
import { setReceiver } from '@/business/bank/transfers/transferPageSlice';
import { useTranslation } from '@/core/texts/I18n';
import { WhitePage } from '@/ui/pages/WhitePage';

/** The book of beneficiaries. The one that is looked at is the receiver of the next transfer. */
export function BeneficiaryListScreen() {
  const { t } = useTranslation();
  const dispatch = useDispatch();
  const { navigate } = useNavigation<Navigation>();

  const show = useCallback(
    (beneficiary: Beneficiary) => {
      // Saved before the navigation, because the details route takes no params: the choice travels
      // through the store alone. The same saved receiver is then what the rename, deletion and
      // transfer work on.
      dispatch(setReceiver(beneficiary));
      navigate('BENEFICIARY_DETAILS');
    },
    [dispatch, navigate],
  );
  const add = useCallback(
    () => navigate('MODAL_TRANSFER_CREATE', { screen: 'CREATE_TRANSFER_ADD_BENEFICIARY' }),
    [navigate],
  );

  return (
    <WhitePage noPaddingTop outsideTabNavigation style={{ alignItems: 'stretch' }}>
      <BeneficiariesContainer
        searchInputPlaceholder={t('screens.transfer.who_is_the_beneficiary')}
        onAddBeneficiary={add}
        onPressBeneficiary={show}
      />
    </WhitePage>
  );
}
