import type { CallEffect } from 'redux-saga/effects';
import { cardsApi } from '@/business/bank/cards/cardsApi';
import type { Card } from '@/business/bank/cards/cardsTypes';
import { giveOrder } from '@/core/sagas/giveOrder';

/** Gives an order that brings the card to this status. */
export const orderCardStatus = (order: CallEffect, { accountId, id }: Card, status: Card['statusCode']) =>
  giveOrder(`cards/${id}/${status}`, order, async () => {
    const cards = await cardsApi.getCards(accountId);
    return cards.find((card) => card.id === id && card.statusCode === status);
  });
