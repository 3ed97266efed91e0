import { useNavigation } from '@react-navigation/native';
import { useDispatch } from 'react-redux';
import type { Navigation } from '@/app/routes/records';
import { deleteBeneficiary } from '@/business/bank/beneficiaries/beneficiariesActions';
import { EnumTypeAlert, setAlertMessage } from '@/core/alerts/alertSlice';
import { useNoWayBack } from '@/core/navigation/useNoWayBack';
import { useAsync } from '@/core/sagas/useAsync';
import { useTranslation } from '@/core/texts/I18n';

/** Deletes a beneficiary, tells the user how that went, and then leads to the list of the others. */
export function useDeleteBeneficiary() {
  const { t } = useTranslation();
  const dispatch = useDispatch();
  const { navigate } = useNavigation<Navigation>();

  const [remove, removing] = useAsync((beneficiaryId: string) => deleteBeneficiary({ beneficiaryId }), {
    onSuccess() {
      dispatch(
        setAlertMessage({ title: t('screens.deleteBeneficiary.success'), type: EnumTypeAlert.Success }),
      );
      navigate('BENEFICIARY_LIST');
    },
    onError: () =>
      dispatch(setAlertMessage({ title: t('screens.deleteBeneficiary.error'), type: EnumTypeAlert.Error })),
  });
  // A late success would close whatever is open by then.
  useNoWayBack(removing);
  return [remove, removing] as const;
}
