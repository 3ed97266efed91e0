/*
 * Reads and changes the invoicing settings, and has a sample document made from settings. Reading
 * and changing use the same key, 'settings', and both store the settings that come back. The
 * sample leaves the store alone and goes to the caller.
 */
import { call, put, select } from 'redux-saga/effects';
import type { Corporate } from '@/business/corporate/corporateTypes';
import { requireCorporate } from '@/business/corporate/sagas/requireCorporate';
import type { patchSettings, previewDocumentSettingsPdf } from '@/business/invoice/documentActions';
import { setSettings } from '@/business/invoice/documentSlice';
import { InvoiceApi } from '@/business/invoice/InvoiceApi';
import { giveOrder, readAfterOrders } from '@/core/sagas/giveOrder';
import { withAlert } from '@/core/sagas/withAlert';

export const sagaFetchSettings = withAlert(function* () {
  const settings = yield* readAfterOrders('settings', call(InvoiceApi.getSettings));
  yield put(setSettings(settings));
  return settings;
});

export const sagaPatchSettings = withAlert(function* ({ payload }: ReturnType<typeof patchSettings>) {
  // The store gets the settings from the answer, not the payload that was sent.
  const settings = yield* giveOrder('settings', call(InvoiceApi.patchSettings, payload));
  yield put(setSettings(settings));
  return settings;
});

export const sagaPreviewDocumentSettingsPdf = withAlert(
  function* ({ payload }: ReturnType<typeof previewDocumentSettingsPdf>) {
    const { id }: Corporate = yield select(requireCorporate, 'sagaPreviewDocumentSettingsPdf');
    const sample: { file: { url: string } } = yield call(InvoiceApi.postPreviewDocumentSettings, id, payload);
    // An answer without an address is of no use to the caller. It is thrown here, inside
    // withAlert, to be handled like a failed request.
    if (!sample?.file?.url) throw new Error('the sample has no address');
    return sample;
  },
  { text: 'errors.front.load_data_failed' },
);
