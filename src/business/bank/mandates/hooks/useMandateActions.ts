/*
 * Offers one hook for each thing a customer can do to a mandate; all three share a helper that
 * dispatches the action and runs a callback on success.
 */
import { useNavigation } from '@react-navigation/native';
import type { UnknownAction } from '@reduxjs/toolkit';
import { activateMandate, blockMandate } from '@/business/bank/mandates/mandatesActions';
import type { Mandate } from '@/business/bank/mandates/mandatesTypes';
import { goBackWithRef } from '@/core/navigation/navigationHelpers';
import { useAsync } from '@/core/sagas/useAsync';

type MandateAction = (payload: { mandate: Mandate }) => UnknownAction;

/**
 * `onSuccess` does the leaving, so after a failure the user stays on the screen.
 */
function useMandateAction(createAction: MandateAction, mandate: Mandate, onSuccess: () => void) {
  return useAsync(() => createAction({ mandate }), { onSuccess });
}

// Each changes the mandate on the screen, and leaves that screen once the bank has agreed.

export const useActivateMandate = (mandate: Mandate) =>
  useMandateAction(activateMandate, mandate, useNavigation().goBack);

export const useSuspendMandate = (mandate: Mandate) =>
  useMandateAction(blockMandate, mandate, useNavigation().goBack);

/**
 * Refusing sends the same action as suspending; the difference is that it goes back through the
 * navigation helper and not through the hook's own `goBack`.
 */
export const useRefuseMandate = (mandate: Mandate) => useMandateAction(blockMandate, mandate, goBackWithRef);
