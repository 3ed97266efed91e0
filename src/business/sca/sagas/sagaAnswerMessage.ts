import { call } from 'redux-saga/effects';
import type { callApproveMessage, callRejectMessage } from '@/business/sca/scaActions';
import { approveMessage, rejectMessage } from '@/business/sca/scaSdkBridge';
import { logErrorMessage } from '@/core/errors/logging';

const answerWith = (answer: typeof approveMessage, failure: string) =>
  function* sagaAnswerMessage({
    payload,
  }: ReturnType<typeof callApproveMessage> | ReturnType<typeof callRejectMessage>) {
    try {
      const result: string = yield call(answer, payload.message, payload.pin, payload.otp);
      // The vendor's kit reports some failures as a success.
      if (/Error|Exception/.test(result)) throw new Error(result);
    } catch (error) {
      logErrorMessage(failure, { error });
      throw error;
    }
  };

export const sagaApproveMessage = answerWith(approveMessage, 'An error occured during message approval');
export const sagaRejectMessage = answerWith(rejectMessage, 'An error occured during message rejection');
