import { call, put, select } from 'redux-saga/effects';
import { EnumDocumentStatus } from '@/business/invoice/documentConstants';
import { selectDocuments } from '@/business/invoice/documentSelectors';
import { type DocumentsState, setLastStored, updateDocumentEditor } from '@/business/invoice/documentSlice';
import type { Document, DocumentEditor } from '@/business/invoice/documentTypes';
import { InvoiceApi } from '@/business/invoice/InvoiceApi';
import { orderDraft } from '@/business/invoice/sagas/orderDocument';
import { isSignedOut, sagaKeepDocument } from '@/business/invoice/sagas/sagaFetchAllDocuments';
import { giveOrder, isRefusal } from '@/core/sagas/giveOrder';

/** Whether the editor still holds the document that it held then. */
const isSameDocument = (then: DocumentsState, now: DocumentsState): boolean =>
  then.documentOpened === now.documentOpened ||
  (!!then.documentEditor.id && then.documentEditor.id === now.documentEditor.id);

/** The stored document with what was changed in the editor since `before`. */
function keepChanges(document: Document, before: DocumentEditor, now: DocumentEditor): DocumentEditor {
  const changes = Object.entries(now).filter(([name, value]) => value !== before[name as keyof Document]);
  return { ...document, ...Object.fromEntries(changes) };
}

/**
 * A document that was issued takes no changes any more. The phone may not know of that: every answer to its validation
 * got lost.
 */
function* findIssued(id: string) {
  try {
    const stored: Document = yield call(InvoiceApi.getDocument, id);
    return stored.status === EnumDocumentStatus.DRAFT ? undefined : stored;
  } catch {
    return undefined;
  }
}

/** `asked` is what there was when the save was asked for: the document may have left the editor before its turn. */
export function* sagaPersistDocument(asked: DocumentsState) {
  const { documentOpened, documentEditor, lastStored }: DocumentsState = yield select(selectDocuments);
  const isOpen = documentOpened === asked.documentOpened;
  const sent = isOpen ? documentEditor : asked.documentEditor;
  const id = sent.id ?? (lastStored?.opened === asked.documentOpened ? lastStored.id : undefined);
  let document: Document;
  try {
    document = id
      ? yield* giveOrder('documents', call(InvoiceApi.patchDocument, id, sent))
      : yield* orderDraft(sent, call(InvoiceApi.postDocument, sent));
  } catch (error) {
    const issued = id && isRefusal(error) ? yield* findIssued(id) : undefined;
    if (!issued) throw error;
    yield call(sagaKeepDocument, issued);
    return issued;
  }
  if (yield* isSignedOut()) return document;
  yield put(setLastStored({ opened: asked.documentOpened, id: document.id }));

  const now: DocumentsState = yield select(selectDocuments);
  if (isSameDocument(asked, now)) {
    const before = now.documentOpened === asked.documentOpened ? sent : now.documentOpened;
    yield put(updateDocumentEditor(keepChanges(document, before, now.documentEditor)));
  }
  yield call(sagaKeepDocument, document);
  // What the reply lacks is what was sent.
  return { ...sent, ...document };
}
