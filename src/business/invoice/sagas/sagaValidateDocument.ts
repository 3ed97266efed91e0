/*
 * Issues a document or previews it. Both sagas return the refusal as their outcome instead of
 * throwing it, so the caller has to tell an error from a document or a preview. They share
 * handleRefusal, which decides whether an alert is shown.
 */
import type { SagaIterator } from 'redux-saga';
import { call, put } from 'redux-saga/effects';
import type { previewDocument, validateDocument } from '@/business/invoice/documentActions';
import { DOCUMENT_NUMBER_TAKEN, EnumDocumentStatus } from '@/business/invoice/documentConstants';
import { updateOpenDocument } from '@/business/invoice/documentSlice';
import type { Document, PreviewOutcome, ValidationOutcome } from '@/business/invoice/documentTypes';
import { InvoiceApi } from '@/business/invoice/InvoiceApi';
import { orderDocument } from '@/business/invoice/sagas/orderDocument';
import { sagaKeepDocument } from '@/business/invoice/sagas/sagaFetchAllDocuments';
import { alertOf } from '@/core/alerts/alertOf';
import { CustomError } from '@/core/errors/CustomError';
import { getErrorCode } from '@/core/errors/getErrorCode';

/** A number that is taken is told by the screen, beside the number. */
function* handleRefusal(caught: unknown) {
  const error = caught as Error;
  // Returned without an alert, as a bare code that the screen can recognise. Any other error is
  // both alerted and returned.
  if (getErrorCode(error) === DOCUMENT_NUMBER_TAKEN) return { error: DOCUMENT_NUMBER_TAKEN } as const;
  yield put(alertOf(error));
  return error;
}

export function* sagaValidateDocument({
  payload: { documentValidation, documentId },
}: ReturnType<typeof validateDocument>): Generator<unknown, ValidationOutcome> {
  // Turns false once this saga's own request starts. If orderDocument gives back a document
  // without running `order`, it stays true, and the caller learns that an earlier order had issued
  // it.
  let isEarlierOrder = true;
  function* order() {
    isEarlierOrder = false;
    return (yield call(InvoiceApi.postValidateDocument, documentValidation, documentId)) as Document;
  }
  let document: Document;
  try {
    // Any status but draft shows that the document was issued, whichever status it has reached
    // since.
    document = yield* orderDocument(
      documentId,
      'validate',
      call(order),
      ({ status }) => status !== EnumDocumentStatus.DRAFT,
    );
  } catch (error) {
    return yield* handleRefusal(error);
  }
  yield put(updateOpenDocument(document));
  yield call(sagaKeepDocument, document);
  return { ...document, isEarlierOrder };
}

export function* sagaPreviewDocument({
  payload: { documentValidation, documentId },
}: ReturnType<typeof previewDocument>): SagaIterator<PreviewOutcome> {
  // What was entered goes into the open document before the request, and stays there if the
  // preview fails.
  yield put(updateOpenDocument({ id: documentId, ...documentValidation }));
  try {
    const preview: { base64PDF: string } = yield call(
      InvoiceApi.postPreviewDocument,
      documentValidation,
      documentId,
    );
    // Thrown within the try, so that an answer without content ends in handleRefusal like a failed
    // request.
    if (!preview.base64PDF) throw new CustomError({ message: 'the preview is empty' });
    return preview;
  } catch (error) {
    return yield* handleRefusal(error);
  }
}
