import type { UnknownAction } from '@reduxjs/toolkit';
import { useCallback } from 'react';
import { useStore } from 'react-redux';
import { type State, selectEditorOrder } from '@/business/invoice/documentSelectors';
import { setEditorOrder } from '@/business/invoice/documentSlice';
import { getCurrentRouteName } from '@/core/navigation/navigationHelpers';
import { REPLACED, useDispatchPromise } from '@/core/sagas/useDispatchPromise';

/**
 * Saves or deletes the document in the editor. Of several orders, and of leaving meanwhile, only the last leads
 * anywhere, and only while the editor is in front: the user may be typing a line by then.
 */
export function useEditorOrder() {
  const store = useStore<State>();
  const dispatchPromise = useDispatchPromise();
  return useCallback(
    async (action: UnknownAction, onSuccess: () => void, onError = () => {}) => {
      const order = { type: action.type };
      store.dispatch(setEditorOrder(order));
      let next = onSuccess;
      try {
        await dispatchPromise(action);
      } catch (error) {
        next = error === REPLACED ? () => {} : onError;
      }
      if (selectEditorOrder(store.getState()) !== order) return;
      store.dispatch(setEditorOrder(null));
      if (getCurrentRouteName() === 'INVOICE_DOCUMENT_MANAGER') next();
    },
    [dispatchPromise, store],
  );
}
