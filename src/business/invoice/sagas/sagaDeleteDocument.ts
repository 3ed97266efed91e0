import { call, put } from 'redux-saga/effects';
import { type deleteDocument, refreshDocuments } from '@/business/invoice/documentActions';
import { deleteDocumentById } from '@/business/invoice/documentSlice';
import { InvoiceApi } from '@/business/invoice/InvoiceApi';
import { sagaFetchAllDocuments } from '@/business/invoice/sagas/sagaFetchAllDocuments';
import { alertOf } from '@/core/alerts/alertOf';
import { isError404 } from '@/core/errors/isError404';
import { giveOrder } from '@/core/sagas/giveOrder';

/** Its list comes in pages, so the document itself is asked for. */
const findMissing = (documentId: string) => async () => {
  try {
    await InvoiceApi.getDocument(documentId);
  } catch (error) {
    if (isError404(error)) return 'gone';
    throw error;
  }
};

export function* sagaDeleteDocument({ payload }: ReturnType<typeof deleteDocument>) {
  if (!payload.id) return null;
  try {
    yield* giveOrder(
      `documents/${payload.id}/delete`,
      call(InvoiceApi.deleteDocument, payload.id),
      findMissing(payload.id),
    );
  } catch (error) {
    // First: an alert of its own would take the place of the next one.
    yield call(sagaFetchAllDocuments, { payload });
    yield put(alertOf(error, 'errors.front.unknown_error'));
    return null;
  }
  yield put(deleteDocumentById({ documentId: payload.id }));
  yield put(refreshDocuments(payload));
  return payload;
}
