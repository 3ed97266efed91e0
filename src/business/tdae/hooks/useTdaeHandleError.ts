import { useCallback } from 'react';
import { useDispatch } from 'react-redux';
import { TdaeErrorTypes } from '@/business/tdae/tdaeConstants';
import { EnumTypeAlert, setAlertMessage } from '@/core/alerts/alertSlice';
import { navigationRef } from '@/core/navigation/navigationRef';
import { t } from '@/core/texts/I18n';

const EXPLANATIONS = {
  [TdaeErrorTypes.TDAE_MANDATE_ALREADY_CANCELLED]: 'MODAL_TDAE_MANDATE_ALREADY_CANCELLED_ERROR',
  [TdaeErrorTypes.TDAE_UNKNOWN_ACCOUNT]: 'MODAL_TDAE_CANCEL_UNKNOWN_ACCOUNT_ERROR',
  [TdaeErrorTypes.TDAE_UNKNOWN_MANDATE]: 'MODAL_TDAE_UNKNOWN_MANDATE_ERROR',
} as const;

/** Gives a function that shows a failed request of the declaration service, also when its screen is gone. */
export function useTdaeHandleError() {
  const dispatch = useDispatch();
  const handleTdaeError = useCallback(
    (error?: unknown) => {
      const code = (error as Partial<Error> | null | undefined)?.message;
      const explanation = EXPLANATIONS[code as keyof typeof EXPLANATIONS];
      if (!explanation) {
        const title = t('screens.services.urssaf.errorAlert.title');
        const message = t('screens.services.urssaf.errorAlert.content');
        dispatch(setAlertMessage({ title, message, type: EnumTypeAlert.Error }));
      } else if (navigationRef.isReady()) {
        navigationRef.navigate(explanation);
      }
    },
    [dispatch],
  );
  return { handleTdaeError };
}
