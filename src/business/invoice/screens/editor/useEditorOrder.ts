import { useNavigation } from '@react-navigation/native';
import type { UnknownAction } from '@reduxjs/toolkit';
import { useCallback } from 'react';
import { useStore } from 'react-redux';
import type { Navigation } from '@/app/routes/records';
import { persistDocument } from '@/business/invoice/documentActions';
import { EnumDocumentStatus } from '@/business/invoice/documentConstants';
import { type State, selectDocumentEditor, selectEditorOrder } from '@/business/invoice/documentSelectors';
import { setDocumentEditor, setEditorOrder } from '@/business/invoice/documentSlice';
import type { Document } from '@/business/invoice/documentTypes';
import { writeContent } from '@/business/invoice/mapToApi';
import { getCurrentRouteName } from '@/core/navigation/navigationHelpers';
import { REPLACED, useDispatchPromise } from '@/core/sagas/useDispatchPromise';

const isIssued = ({ status }: Document) => Boolean(status) && status !== EnumDocumentStatus.DRAFT;
const stay = () => {};

/**
 * Saves or deletes the document in the editor. Of several orders, and of leaving meanwhile, only the last leads
 * anywhere, and only while the editor is in front: the user may be typing a line by then. What was changed since a save
 * would be left behind: the editor stays for the next one. A document that turns out to be issued shows its summary.
 */
export function useEditorOrder() {
  const { navigate } = useNavigation<Navigation>();
  const store = useStore<State>();
  const dispatchPromise = useDispatchPromise();
  return useCallback(
    async (
      action: UnknownAction,
      onSuccess: () => void,
      onError = () => navigate('MODAL_TECHNICAL_ERROR'),
    ) => {
      const openSummary = (document: Document) => {
        store.dispatch(setDocumentEditor(document));
        navigate('INVOICE_DOCUMENT_SUMMARY');
      };
      const order = { type: action.type };
      store.dispatch(setEditorOrder(order));
      let next = onSuccess;
      try {
        const document = await dispatchPromise<Document>(action);
        if (persistDocument.match(action)) {
          const isUnchanged = writeContent(selectDocumentEditor(store.getState())) === writeContent(document);
          if (isIssued(document)) next = () => openSummary(document);
          else if (!isUnchanged) next = stay;
        }
      } catch (error) {
        next = error === REPLACED ? stay : onError;
      }
      if (selectEditorOrder(store.getState()) !== order) return;
      store.dispatch(setEditorOrder(null));
      if (getCurrentRouteName() === 'INVOICE_DOCUMENT_MANAGER') next();
    },
    [dispatchPromise, navigate, store],
  );
}
