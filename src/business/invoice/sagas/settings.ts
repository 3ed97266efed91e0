import { call, put, select } from 'redux-saga/effects';
import type { Corporate } from '@/business/corporate/corporateTypes';
import { requireCorporate } from '@/business/corporate/sagas/requireCorporate';
import type { patchSettings, previewDocumentSettingsPdf } from '@/business/invoice/documentActions';
import { setSettings } from '@/business/invoice/documentSlice';
import type { DocumentsSettings } from '@/business/invoice/documentTypes';
import { InvoiceApi } from '@/business/invoice/InvoiceApi';
import { withAlert } from '@/business/invoice/sagas/withAlert';
import { EnumTypeAlert, setAlertMessage } from '@/core/alerts/alertSlice';
import { t } from '@/core/texts/I18n';

export const sagaFetchSettings = withAlert(function* () {
  const settings: DocumentsSettings = yield call(InvoiceApi.getSettings);
  yield put(setSettings(settings));
  return settings;
});

export const sagaPatchSettings = withAlert(function* ({ payload }: ReturnType<typeof patchSettings>) {
  const settings: DocumentsSettings = yield call(InvoiceApi.patchSettings, payload);
  yield put(setSettings(settings));
  return settings;
});

export function* sagaPreviewDocumentSettingsPdf({ payload }: ReturnType<typeof previewDocumentSettingsPdf>) {
  try {
    const { id }: Corporate = yield select(requireCorporate, 'sagaPreviewDocumentSettingsPdf');
    const sample: { file: { url: string } } = yield call(InvoiceApi.postPreviewDocumentSettings, id, payload);
    return sample;
  } catch {
    const title = t('errors.front.load_data_failed');
    yield put(setAlertMessage({ title, type: EnumTypeAlert.Error }));
    return null;
  }
}
