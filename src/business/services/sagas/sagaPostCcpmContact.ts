/*
 * Sends the contact form to the back end on behalf of the current company and confirms it with a
 * message; the texts for a failure go to `withAlert`.
 */
import { call, put, select } from 'redux-saga/effects';
import { selectCorporate } from '@/business/corporate/corporateSelectors';
import type { ccpmContact } from '@/business/services/ccpmActions';
import { ServicesApi } from '@/business/tdae/ServicesApi';
import { EnumTypeAlert, setAlertMessage } from '@/core/alerts/alertSlice';
import { withAlert } from '@/core/sagas/withAlert';
import { t } from '@/core/texts/I18n';

const TEXTS = 'screens.services.accounting.signupFormModal.notification';

export const sagaPostCcpmContact = withAlert(
  function* postCcpmContact({ payload }: ReturnType<typeof ccpmContact>) {
    const corporate: ReturnType<typeof selectCorporate> = yield select(selectCorporate);
    // The request is made for a company, so without its id the saga ends here, with no request and
    // no confirmation.
    if (!corporate?.id) return;
    // When this throws, the confirmation below is skipped.
    yield call(ServicesApi.postCcpmContact, corporate.id, payload);
    yield put(
      setAlertMessage({
        title: t(`${TEXTS}.success_title`),
        message: t(`${TEXTS}.success_message`),
        type: EnumTypeAlert.Success,
      }),
    );
  },
  { text: { title: `${TEXTS}.error_title`, message: `${TEXTS}.error_message` } },
);
