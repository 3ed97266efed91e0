/*
 * Ties four settings actions to the sagas that carry them out, all watched side by side. Surveys
 * are handled in a queue and invoice exports with the order "every", so several invoices can be
 * asked for; the other two use the default of watch.
 */
import { all } from 'redux-saga/effects';
import {
  sagaExportOpeningCertificate,
  sagaExportSubscriptionInvoice,
} from '@/business/settings/sagas/exports';
import { sagaRequestReview } from '@/business/settings/sagas/sagaRequestReview';
import { sagaTriggerSurvey } from '@/business/settings/sagas/sagaTriggerSurvey';
import {
  exportOpeningCertificate,
  exportSubscriptionInvoice,
  requestReview,
  triggerSurvey,
} from '@/business/settings/settingsActions';
import { watch } from '@/core/sagas/watch';

export function* settingsSagas() {
  yield all([
    // Each has to know what the one before has shown.
    watch(triggerSurvey.type, sagaTriggerSurvey, { order: 'queue' }),
    watch(requestReview.type, sagaRequestReview),
    watch(exportOpeningCertificate.type, sagaExportOpeningCertificate),
    watch(exportSubscriptionInvoice.type, sagaExportSubscriptionInvoice, { order: 'every' }),
  ]);
}
