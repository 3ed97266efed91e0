/*
 * Orders a new status for a document and carries the answer into the open document, then on to
 * sagaKeepDocument. Success and failure both end the status change with the payload that was asked
 * for.
 */
import { call, put } from 'redux-saga/effects';
import type { updateDocumentStatus } from '@/business/invoice/documentActions';
import { endStatusChange, updateOpenDocument } from '@/business/invoice/documentSlice';
import type { Document } from '@/business/invoice/documentTypes';
import { InvoiceApi } from '@/business/invoice/InvoiceApi';
import { orderDocument } from '@/business/invoice/sagas/orderDocument';
import { sagaKeepDocument } from '@/business/invoice/sagas/sagaFetchAllDocuments';
import { giveNothing, withAlert } from '@/core/sagas/withAlert';

/** The summary shows what was chosen until this has ended. */
export const sagaUpdateDocumentStatus = withAlert(
  function* ({ payload }: ReturnType<typeof updateDocumentStatus>) {
    const { id, status } = payload;
    let document: Document;
    try {
      document = yield* orderDocument(
        id,
        status,
        call(InvoiceApi.patchDocument, id, { status }),
        (stored) => stored.status === status,
      );
    } catch (error) {
      // Ended before the error goes on, or the summary would keep showing a status that wasn't
      // stored.
      yield put(endStatusChange(payload));
      throw error;
    }
    // The open document takes its new status first, so that the summary has it when the choice
    // ends.
    yield put(updateOpenDocument(document));
    yield put(endStatusChange(payload));
    yield call(sagaKeepDocument, document);
    return document;
  },
  { gives: giveNothing },
);
