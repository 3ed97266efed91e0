import { all } from 'redux-saga/effects';
import { sagaRequestReview } from '@/business/settings/sagas/sagaRequestReview';
import { sagaTriggerSurvey } from '@/business/settings/sagas/sagaTriggerSurvey';
import { requestReview, triggerSurvey } from '@/business/settings/settingsActions';
import { watch } from '@/core/sagas/watch';

export function* settingsSagas() {
  yield all([
    // Each has to know what the one before has shown.
    watch(triggerSurvey.type, sagaTriggerSurvey, { order: 'queue' }),
    watch(requestReview.type, sagaRequestReview),
  ]);
}
