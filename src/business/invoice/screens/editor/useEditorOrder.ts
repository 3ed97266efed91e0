import { useNavigation } from '@react-navigation/native';
import type { UnknownAction } from '@reduxjs/toolkit';
import { useCallback } from 'react';
import { useStore } from 'react-redux';
import type { Navigation } from '@/app/routes/records';
import { persistDocument } from '@/business/invoice/documentActions';
import { CUSTOMER_GONE } from '@/business/invoice/documentConstants';
import { type State, selectDocumentEditor, selectEditorOrder } from '@/business/invoice/documentSelectors';
import { setDocumentEditor, setEditorOrder, updateDocumentEditor } from '@/business/invoice/documentSlice';
import type { Document } from '@/business/invoice/documentTypes';
import { isIssued } from '@/business/invoice/isIssued';
import { writeContent } from '@/business/invoice/mapToApi';
import { EnumTypeAlert, setAlertMessage } from '@/core/alerts/alertSlice';
import { getErrorCode } from '@/core/errors/getErrorCode';
import { getCurrentRouteName } from '@/core/navigation/navigationHelpers';
import { REPLACED, useDispatchPromise } from '@/core/sagas/useDispatchPromise';
import { t } from '@/core/texts/I18n';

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
        const title = t('screens.documentSummary.alreadyValidated');
        store.dispatch(setAlertMessage({ title, type: EnumTypeAlert.Info }));
        navigate('INVOICE_DOCUMENT_SUMMARY');
      };
      const { customer } = selectDocumentEditor(store.getState());
      const askForCustomer = () => {
        // Another one may have been chosen meanwhile.
        if (selectDocumentEditor(store.getState()).customer?.id !== customer?.id) return;
        store.dispatch(updateDocumentEditor({ customer: undefined }));
        const title = t('screens.addEditDocument.client.gone');
        store.dispatch(setAlertMessage({ title, type: EnumTypeAlert.Error }));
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
        if (error === REPLACED) next = stay;
        else next = getErrorCode(error) === CUSTOMER_GONE ? askForCustomer : onError;
      }
      if (selectEditorOrder(store.getState()) !== order) return;
      store.dispatch(setEditorOrder(null));
      if (getCurrentRouteName() === 'INVOICE_DOCUMENT_MANAGER') next();
    },
    [dispatchPromise, navigate, store],
  );
}
