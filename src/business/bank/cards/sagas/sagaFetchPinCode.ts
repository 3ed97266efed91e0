import axios from 'axios';
import { call } from 'redux-saga/effects';
import type { fetchCardPinCode } from '@/business/bank/cards/cardsActions';
import { cardsApi } from '@/business/bank/cards/cardsApi';
import { CustomError } from '@/core/errors/CustomError';
import { ApiClient } from '@/core/requests/ApiClient';

type PinReply = { card_pin?: string; body?: { card_pin?: string } };

/** The platform behind the link wants a JSON content type, which the client only sends along with a body. */
async function readPinLink(link: string): Promise<PinReply> {
  const { data } = await axios.get(link, {
    timeout: ApiClient.defaults.timeout,
    headers: { 'Content-Type': 'application/json', 'Cache-Control': 'no-store' },
    transformRequest: () => '',
  });
  if (typeof data !== 'object' || data === null) throw new Error('no JSON');
  return data;
}

/** The PIN goes to the screen that waits for it, and nowhere else: errors hold neither the link nor the reply. */
export function* sagaFetchPinCode({
  payload: { accountId, cardId, mfaToken },
}: ReturnType<typeof fetchCardPinCode>) {
  const fail = (overrideName: string, data?: object) =>
    new CustomError({ overrideName, data: { accountId, cardId, ...data } });

  const link: string = yield call(cardsApi.getCardPinCode, accountId, cardId, mfaToken);
  if (!link) throw fail('Missing link to get card pin code');

  let reply: PinReply;
  try {
    reply = yield call(readPinLink, link);
  } catch (error) {
    const status = axios.isAxiosError(error) ? error.response?.status : undefined;
    throw fail('Invalid response when fetching card code pin link', { status });
  }
  const pin = reply.body?.card_pin ?? reply.card_pin;
  if (!pin) throw fail('Missing card code pin link in response', { fields: Object.keys(reply) });
  return pin;
}
