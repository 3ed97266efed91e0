import type { UnknownAction } from '@reduxjs/toolkit';
import { useDispatch } from 'react-redux';
import type { Corporate } from '@/business/corporate/corporateTypes';
import { EnumTypeAlert, setAlertMessage } from '@/core/alerts/alertSlice';
import { useHold } from '@/core/navigation/pageHold';
import { useAsync } from '@/core/sagas/useAsync';
import { t } from '@/core/texts/I18n';

export type CompanyUpdateOptions = { onSuccess?: (corporate: Corporate) => void };

/** As `useAsync`, for an action that changes the company. It holds the page, and tells the user when it fails. */
export function useCompanyUpdate<Payload>(
  start: (payload: Payload) => UnknownAction | Promise<Corporate>,
  { onSuccess }: CompanyUpdateOptions = {},
) {
  const dispatch = useDispatch();
  const update = useAsync(start, {
    onSuccess,
    onError: () => dispatch(setAlertMessage({ title: t('errors.front.update'), type: EnumTypeAlert.Error })),
  });
  useHold(update[1].isLoading);
  return update;
}
