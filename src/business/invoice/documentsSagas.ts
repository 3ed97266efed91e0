/*
 * Binds the actions of invoices and quotes to the sagas that carry them out, in one root saga that
 * starts all the watchers side by side. A watcher takes one action type or a list of them, and its
 * options say how orders that overlap are treated. Saving, keeping a draft and deleting share a
 * single watcher, so one queue keeps them in the order they were given, and a small function then
 * picks the saga for each.
 */
import type { UnknownAction } from '@reduxjs/toolkit';
import { all } from 'redux-saga/effects';
import * as actions from '@/business/invoice/documentActions';
import type { State } from '@/business/invoice/documentSelectors';
import { sagaDeleteDocument } from '@/business/invoice/sagas/sagaDeleteDocument';
import { sagaFetchAllDocuments } from '@/business/invoice/sagas/sagaFetchAllDocuments';
import { sagaFetchCountByStatus } from '@/business/invoice/sagas/sagaFetchCountByStatus';
import {
  sagaFetchDocuments,
  sagaFetchDocumentsByCustomer,
  sagaFetchNextDocuments,
} from '@/business/invoice/sagas/sagaFetchDocuments';
import { sagaFetchDocumentsHistory } from '@/business/invoice/sagas/sagaFetchDocumentsHistory';
import { sagaKeepDraft } from '@/business/invoice/sagas/sagaKeepDraft';
import { sagaPersistDocument } from '@/business/invoice/sagas/sagaPersistDocument';
import { sagaUpdateDocumentStatus } from '@/business/invoice/sagas/sagaUpdateDocumentStatus';
import { sagaPreviewDocument, sagaValidateDocument } from '@/business/invoice/sagas/sagaValidateDocument';
import {
  sagaFetchSettings,
  sagaPatchSettings,
  sagaPreviewDocumentSettingsPdf,
} from '@/business/invoice/sagas/settings';
import {
  sagaConvertToInvoice,
  sagaFetchLastDocumentNumber,
  sagaShareDocumentPdf,
  sagaViewDocumentPdf,
} from '@/business/invoice/sagas/storedDocuments';
import { watch } from '@/core/sagas/watch';

/**
 * Picks the saga when an order of the shared queue has its turn. A deletion takes its document
 * from the action, while both kinds of save get the `documents` state handed in here. Whatever is
 * neither a deletion nor a kept draft is saved as usual, so another action type added to that
 * watcher needs a case of its own.
 */
function sagaPersistOrDelete(action: UnknownAction, _record: string, { documents }: State) {
  if (actions.deleteDocument.match(action)) return sagaDeleteDocument(action);
  return actions.keepDraft.match(action) ? sagaKeepDraft(documents) : sagaPersistDocument(documents);
}

export function* documentsSagas() {
  yield all([
    watch(actions.loadCount.type, sagaFetchCountByStatus),
    watch(actions.loadCountByCustomer.type, sagaFetchCountByStatus),
    watch(actions.refreshDocuments.type, sagaFetchAllDocuments, { order: 'every' }),
    watch(actions.loadDocuments.type, sagaFetchDocuments),
    watch(actions.loadNextDocuments.type, sagaFetchNextDocuments),
    // A screen asks for a customer's invoices and quotes at once.
    watch(actions.loadDocumentsByCustomer.type, sagaFetchDocumentsByCustomer, { order: 'every' }),
    watch(actions.loadNextDocumentsByCustomer.type, sagaFetchNextDocuments),
    // Two saves at once would each create the document, and one that was deleted during a save would come back.
    watch(
      [actions.persistDocument.type, actions.keepDraft.type, actions.deleteDocument.type],
      sagaPersistOrDelete,
      // The idle sign-out follows at once upon what it keeps.
      { order: 'queue', outlastsSignOut: true },
    ),
    watch(actions.getLastDocumentNumber.type, sagaFetchLastDocumentNumber),
    watch(actions.previewDocument.type, sagaPreviewDocument),
    watch(actions.validateDocument.type, sagaValidateDocument),
    watch(actions.viewDocumentPdf.type, sagaViewDocumentPdf),
    watch(actions.shareDocumentPdf.type, sagaShareDocumentPdf),
    watch(actions.convertToInvoice.type, sagaConvertToInvoice),
    watch(actions.updateDocumentStatus.type, sagaUpdateDocumentStatus, {
      order: 'queue',
      // The document's id tells the orders apart: changes of one document wait for each other, and
      // a change of another document is a matter of its own.
      recordOf: ({ payload }: ReturnType<typeof actions.updateDocumentStatus>) => payload.id,
      outlastsSignOut: true,
    }),
    watch(actions.loadSettings.type, sagaFetchSettings),
    watch(actions.patchSettings.type, sagaPatchSettings, { order: 'queue' }),
    watch(actions.previewDocumentSettingsPdf.type, sagaPreviewDocumentSettingsPdf),
    watch(actions.fetchDocumentsHistory.type, sagaFetchDocumentsHistory),
  ]);
}
