import type { UnknownAction } from '@reduxjs/toolkit';
import { useCallback } from 'react';
import { useDispatch } from 'react-redux';
import type { Corporate } from '@/business/corporate/corporateTypes';
import { EnumTypeAlert, setAlertMessage } from '@/core/alerts/alertSlice';
import { useAsync } from '@/core/sagas/useAsync';
import { useDispatchPromise } from '@/core/sagas/useDispatchPromise';
import { t } from '@/core/texts/I18n';

export type CompanyUpdateOptions = { onSuccess?: (corporate: Corporate) => void };

/** As `useAsync`, for an action that changes the company. The user is told when it fails. */
export function useCompanyUpdate<Payload>(
  createAction: (payload: Payload) => UnknownAction,
  { onSuccess }: CompanyUpdateOptions = {},
) {
  const dispatch = useDispatch();
  const dispatchPromise = useDispatchPromise();
  const update = useCallback(
    (payload: Payload) => dispatchPromise<Corporate>(createAction(payload)),
    [createAction, dispatchPromise],
  );
  return useAsync(update, {
    onSuccess,
    onError: () => dispatch(setAlertMessage({ title: t('errors.front.update'), type: EnumTypeAlert.Error })),
  });
}
