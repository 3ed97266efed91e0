/*
 * Pairs an order with its proof: the look-up reads the account's cards afresh and gives the card
 * if it has the wanted status by now, or else undefined.
 */
import type { CallEffect } from 'redux-saga/effects';
import { cardsApi } from '@/business/bank/cards/cardsApi';
import type { Card } from '@/business/bank/cards/cardsTypes';
import { orderOnCard } from '@/business/bank/cards/sagas/orderOnCard';

/** Gives an order that brings the card to this status. */
export const orderCardStatus = (order: CallEffect, card: Card, status: Card['statusCode']) =>
  orderOnCard(card, order, async () => {
    const cards = await cardsApi.getCards(card.accountId);
    return cards.find(({ id, statusCode }) => id === card.id && statusCode === status);
  });
