import { useCallback } from 'react';
import { useStore } from 'react-redux';
import { keepDraft } from '@/business/invoice/documentActions';
import { type State, selectDocuments } from '@/business/invoice/documentSelectors';
import { isIssued } from '@/business/invoice/isIssued';
import { writeContent } from '@/business/invoice/mapToApi';
import { navigationRef } from '@/core/navigation/navigationRef';

/**
 * For what closes pages without asking: gives the function that saves what was written in the editor. Its record stays
 * in the store once it has closed, so the page has to be open, if only beneath others.
 */
export function useKeepDraft() {
  const { dispatch, getState } = useStore<State>();
  return useCallback(() => {
    const pages = navigationRef.getRootState()?.routes[0].state?.routes ?? [];
    const { documentEditor, documentOpened, editorOrder } = selectDocuments(getState());
    const isOpen = pages.some(({ name }) => name === 'INVOICE_DOCUMENT_MANAGER');
    const isChanged = writeContent(documentEditor) !== writeContent(documentOpened);
    // What the user has ordered about it is carried out all the same: a second save could make a second draft.
    if (isOpen && isChanged && !isIssued(documentEditor) && !editorOrder) dispatch(keepDraft());
  }, [dispatch, getState]);
}
