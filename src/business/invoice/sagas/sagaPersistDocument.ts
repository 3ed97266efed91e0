import { call, put, select } from 'redux-saga/effects';
import { isSameDocument, selectDocuments } from '@/business/invoice/documentSelectors';
import { type DocumentsState, setLastStored, updateDocumentEditor } from '@/business/invoice/documentSlice';
import type { Document, DocumentEditor } from '@/business/invoice/documentTypes';
import { InvoiceApi } from '@/business/invoice/InvoiceApi';
import { sagaKeepDocument } from '@/business/invoice/sagas/sagaFetchAllDocuments';

/** Ends when the save asked for last has its answer. */
let lastSave: Promise<unknown> = Promise.resolve();
/** Ends when the lists know of all saves, too. */
let allSaves: Promise<unknown> = Promise.resolve();

/** Until then a document that is deleted would come back. */
export const waitForSaves = () => allSaves;

/** The stored document with what was changed in the editor since `before`. */
function keepChanges(document: Document, before: DocumentEditor, now: DocumentEditor): DocumentEditor {
  const changes = Object.entries(now).filter(([name, value]) => value !== before[name as keyof Document]);
  return { ...document, ...Object.fromEntries(changes) };
}

function* save(asked: DocumentsState) {
  const { documentOpened, documentEditor, lastStored }: DocumentsState = yield select(selectDocuments);
  const isOpen = documentOpened === asked.documentOpened;
  const sent = isOpen ? documentEditor : asked.documentEditor;
  const id = sent.id ?? (lastStored?.opened === asked.documentOpened ? lastStored.id : undefined);
  const document: Document = yield id
    ? call(InvoiceApi.patchDocument, id, sent)
    : call(InvoiceApi.postDocument, sent);
  yield put(setLastStored({ opened: asked.documentOpened, id: document.id }));

  const now: DocumentsState = yield select(selectDocuments);
  if (isSameDocument(asked, now)) {
    const before = now.documentOpened === asked.documentOpened ? sent : now.documentOpened;
    yield put(updateDocumentEditor(keepChanges(document, before, now.documentEditor)));
  }
  return document;
}

function createEnd(): [Promise<void>, () => void] {
  let end = () => {};
  const promise = new Promise<void>((resolve) => {
    end = resolve;
  });
  return [promise, end];
}

/** Saves go one after the other: two at once would each create the document. */
export function* sagaPersistDocument() {
  const asked: DocumentsState = yield select(selectDocuments);
  const before = lastSave;
  const [saved, endSave] = createEnd();
  const [kept, endKeeping] = createEnd();
  lastSave = saved;
  allSaves = Promise.all([allSaves, kept]).then(() => {});
  try {
    yield before;
    const document: Document = yield call(save, asked);
    endSave();
    yield call(sagaKeepDocument, document);
    return document;
  } finally {
    // After a failure, or the end of everything at the sign-out.
    endSave();
    endKeeping();
  }
}
