import { useCallback } from 'react';
import { useDispatch } from 'react-redux';
import { TdaeErrorTypes } from '@/business/tdae/tdaeConstants';
import { tdaeNavigateTo } from '@/business/tdae/tdaeNavigateTo';
import { EnumTypeAlert, setAlertMessage } from '@/core/alerts/alertSlice';
import { t } from '@/core/texts/I18n';

const EXPLANATIONS: Record<string, (() => void) | undefined> = {
  [TdaeErrorTypes.TDAE_MANDATE_ALREADY_CANCELLED]: tdaeNavigateTo.mandateAlreadyCancelledErrorModal,
  [TdaeErrorTypes.TDAE_UNKNOWN_ACCOUNT]: tdaeNavigateTo.cancelUnknownAccountErrorModal,
  [TdaeErrorTypes.TDAE_UNKNOWN_MANDATE]: tdaeNavigateTo.unknownMandateErrorModal,
};

/** Gives a function that shows a failed request of the declaration service, also when its screen is gone. */
export function useTdaeHandleError() {
  const dispatch = useDispatch();
  const handleTdaeError = useCallback(
    (error?: unknown) => {
      const explain = EXPLANATIONS[String((error as Partial<Error> | null | undefined)?.message)];
      if (explain) {
        explain();
        return;
      }
      const title = t('screens.services.urssaf.errorAlert.title');
      const message = t('screens.services.urssaf.errorAlert.content');
      dispatch(setAlertMessage({ title, message, type: EnumTypeAlert.Error }));
    },
    [dispatch],
  );
  return { handleTdaeError };
}
