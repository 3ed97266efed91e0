import type { UnknownAction } from '@reduxjs/toolkit';
import { useCallback } from 'react';
import { useStore } from 'react-redux';
import { persistDocument } from '@/business/invoice/documentActions';
import { type State, selectDocumentEditor, selectEditorOrder } from '@/business/invoice/documentSelectors';
import { setEditorOrder } from '@/business/invoice/documentSlice';
import type { Document, DocumentEditor } from '@/business/invoice/documentTypes';
import { getCurrentRouteName } from '@/core/navigation/navigationHelpers';
import { REPLACED, useDispatchPromise } from '@/core/sagas/useDispatchPromise';

/** Whether the editor shows just what was saved. */
const isUnchanged = (editor: DocumentEditor, saved: Document) =>
  Object.entries(saved).every(([name, value]) => editor[name as keyof Document] === value);

/**
 * Saves or deletes the document in the editor. Of several orders, and of leaving meanwhile, only the last leads
 * anywhere, and only while the editor is in front: the user may be typing a line by then. What was changed since a save
 * would be left behind: the editor stays for the next one.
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
        const document = await dispatchPromise<Document>(action);
        const editor = selectDocumentEditor(store.getState());
        if (persistDocument.match(action) && !isUnchanged(editor, document)) next = () => {};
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
