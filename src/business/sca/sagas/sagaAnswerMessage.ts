/*
 * Sends the user's approval or refusal of a message to the vendor's kit; one generator body serves
 * both, and a reply that reads as an error is thrown.
 */
import { call } from 'redux-saga/effects';
import type { callApproveMessage, callRejectMessage } from '@/business/sca/scaActions';
import { approveMessage, rejectMessage } from '@/business/sca/scaSdkBridge';

const answerWith = (answer: typeof approveMessage) =>
  function* sagaAnswerMessage({
    payload,
  }: ReturnType<typeof callApproveMessage> | ReturnType<typeof callRejectMessage>) {
    // Just one of pin and otp is set; the other goes on as undefined.
    const result: string = yield call(answer, payload.message, payload.pin, payload.otp);
    // The vendor's kit reports some failures as a success.
    if (/Error|Exception/.test(result)) throw new Error(result);
  };

export const sagaApproveMessage = answerWith(approveMessage);
export const sagaRejectMessage = answerWith(rejectMessage);
