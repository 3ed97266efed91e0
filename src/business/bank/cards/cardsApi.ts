/*
 * Puts the bank's card calls behind one object: reading cards, limits and the address of the PIN,
 * and sending changes of status, limit and activation. Replies are shaped here into the types that
 * the store holds, so the sagas pass them on as they are. Nothing is caught except around the PIN,
 * so other failures reach the calling saga unchanged.
 */
import axios from 'axios';
import type { enumCardStatusCode } from '@/business/bank/cards/cardsConstants';
import type { Card, CardLimit } from '@/business/bank/cards/cardsTypes';
import { CustomError } from '@/core/errors/CustomError';
import { ApiClient } from '@/core/requests/ApiClient';
import { path } from '@/core/requests/path';
import { getApiServiceUrl, ServiceName } from '@/core/requests/serviceAddresses';

type CardOfAccount = { accountId: string; cardId: string };

const cardAddress = ({ accountId, cardId }: CardOfAccount) =>
  getApiServiceUrl(ServiceName.BANK) + path`/accounts/${accountId}/cards/${cardId}`;

export const cardsApi = {
  async getCards(accountId: string): Promise<Card[]> {
    const { data } = await ApiClient.get(
      getApiServiceUrl(ServiceName.BANK) + path`/accounts/${accountId}/cards`,
    );
    // `accountId` comes from the argument and `id` repeats `resourceId`. The limits start empty
    // because `getCardLimits` reads them apart; `setCards` then puts back those already known.
    return data.data.map((card: Card) => ({ ...card, id: card.resourceId, accountId, limits: [] }));
  },

  async getCardLimits(accountId: string, cardId: string): Promise<CardLimit[]> {
    const { data } = await ApiClient.get(`${cardAddress({ accountId, cardId })}/limits`);
    // Without the empty rule, reading `parametersRule.value` of a limit that has none would throw.
    // `cardId` is added since the reducers find the card of a limit by it.
    return data.data.map((limit: CardLimit) => ({
      ...limit,
      parametersRule: limit.parametersRule ?? {},
      cardId,
    }));
  },

  async patchCardLimit(
    accountId: string,
    cardId: string,
    limitId: string,
    limit: CardLimit,
  ): Promise<{ result?: { cardLimits?: CardLimit[] } }> {
    const address = cardAddress({ accountId, cardId }) + path`/limits/${limitId}`;
    // With no body this gives `{}`, so the caller can still take `result` from it and falls back
    // on the limit it sent.
    return (await ApiClient.patch(address, limit)).data ?? {};
  },

  async putCardStatus({ status, ...card }: CardOfAccount & { status: enumCardStatusCode }): Promise<void> {
    await ApiClient.put(`${cardAddress(card)}/changeStatus`, { cardChosenStatus: status });
  },

  async activateCard({ code, ...card }: CardOfAccount & { code: string }): Promise<void> {
    await ApiClient.put(`${cardAddress(card)}/activate`, { cardLastFourDigits: code });
  },

  /**
   * Gives the address of the PIN, or an empty text. The request carries the token of the check by SMS in place of the
   * user's, and its failure nothing of the request or the reply.
   */
  async getCardPinCode(accountId: string, cardId: string, token: string): Promise<string> {
    // Plain axios has no timeout of its own and would wait without end, so the client's is handed
    // over.
    const { timeout } = ApiClient.defaults;
    const headers = { Authorization: `Bearer ${token}`, 'Cache-Control': 'no-store' };
    try {
      const { data } = await axios.get(`${cardAddress({ accountId, cardId })}/getPin`, { headers, timeout });
      return data?.link ?? '';
    } catch (error) {
      // An axios error holds the request's headers, token included, so just the status number goes
      // on: 403 for a refusal, undefined when no reply came.
      const status = axios.isAxiosError(error) ? error.response?.status : undefined;
      throw new CustomError({ overrideName: 'API Exception', data: { accountId, cardId, status } });
    }
  },
};
