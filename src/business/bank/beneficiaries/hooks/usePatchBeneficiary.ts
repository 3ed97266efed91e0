import { useDispatch } from 'react-redux';
import { patchBeneficiary } from '@/business/bank/beneficiaries/beneficiariesActions';
import type { Beneficiary } from '@/business/bank/beneficiaries/beneficiariesTypes';
import { EnumTypeAlert, setAlertMessage } from '@/core/alerts/alertSlice';
import { goBackWithRef } from '@/core/navigation/navigationHelpers';
import { useNoWayBack } from '@/core/navigation/useNoWayBack';
import { useAsync } from '@/core/sagas/useAsync';
import { useTranslation } from '@/core/texts/I18n';

/** Renames a beneficiary, tells the user how that went, and then closes the modal that it's used in. */
export function usePatchBeneficiary({ id: beneficiaryId }: Beneficiary) {
  const { t } = useTranslation();
  const dispatch = useDispatch();

  const [rename, renaming] = useAsync(
    (nameAccount: string) => patchBeneficiary({ beneficiaryId, nameAccount }),
    {
      onSuccess() {
        dispatch(
          setAlertMessage({
            title: t('screens.updateBeneficiary.modifySuccess'),
            type: EnumTypeAlert.Success,
          }),
        );
        goBackWithRef();
      },
      onError: () =>
        dispatch(
          setAlertMessage({ title: t('screens.updateBeneficiary.modifyError'), type: EnumTypeAlert.Error }),
        ),
    },
  );
  // Its late reply would make this beneficiary the receiver, in place of one that was picked meanwhile.
  useNoWayBack(renaming);
  return [rename, renaming] as const;
}
