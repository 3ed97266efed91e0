import { call, put, select } from 'redux-saga/effects';
import type { BankAccount } from '@/business/bank/accounts/accountsTypes';
import { requireInternalAccount } from '@/business/bank/accounts/requireInternalAccount';
import {
  type activateMandate,
  type blockMandate,
  refreshMandates,
} from '@/business/bank/mandates/mandatesActions';
import { mandatesApi } from '@/business/bank/mandates/mandatesApi';
import { EnumMandateStatus } from '@/business/bank/mandates/mandatesConstants';
import { setMandate } from '@/business/bank/mandates/mandatesSlice';
import type { Mandate } from '@/business/bank/mandates/mandatesTypes';
import { EnumTypeAlert, setAlertMessage } from '@/core/alerts/alertSlice';
import { orderState } from '@/core/sagas/giveOrder';
import { withAlert } from '@/core/sagas/withAlert';
import { t } from '@/core/texts/I18n';

const CHANGES = {
  activate: { request: mandatesApi.activateMandate, status: EnumMandateStatus.ENABLED },
  block: { request: mandatesApi.blockMandate, status: EnumMandateStatus.DISABLED },
};

const changeMandate = withAlert(
  function* (mandate: Mandate, change: keyof typeof CHANGES) {
    const { request, status } = CHANGES[change];
    const { id: accountId }: BankAccount = yield select(requireInternalAccount);
    const { mandateId } = mandate;
    try {
      yield* orderState('mandates', call(request, { accountId, mandateId }), async () => {
        const mandates = await mandatesApi.getMandates({ accountId });
        return mandates.find((each) => each.mandateId === mandateId && each.status === status);
      });
    } catch (error) {
      // It may be other than it shows: changed here without an answer, or on another phone.
      yield put(refreshMandates({ accountId }));
      throw error;
    }
    yield put(setMandate({ ...mandate, status }));
    const title = t(`mandates.alert.${change}.title`);
    const message = t(`mandates.alert.${change}.desc`);
    yield put(setAlertMessage({ title, message, type: EnumTypeAlert.Success }));
  },
  { text: 'errors.front.update_mandate_status' },
);

export const sagaActivateMandate = ({ payload }: ReturnType<typeof activateMandate>) =>
  changeMandate(payload.mandate, 'activate');

export const sagaBlockMandate = ({ payload }: ReturnType<typeof blockMandate>) =>
  changeMandate(payload.mandate, 'block');
