import { retry } from 'redux-saga/effects';
import type { DocumentsState } from '@/business/invoice/documentSlice';
import { sagaPersistDocument } from '@/business/invoice/sagas/sagaPersistDocument';
import { withAlert } from '@/core/sagas/withAlert';

/**
 * The user has been led away, and can't try again. On iPhones the first order often fails that is given as the
 * application comes back from the background, where it was during a call.
 */
export const sagaKeepDraft = withAlert(
  function* (asked: DocumentsState) {
    yield retry(3, 2000, sagaPersistDocument, asked);
  },
  { text: 'screens.addEditDocument.notKept' },
);
