import { type CallEffect, call, race, select, take } from 'redux-saga/effects';
import { selectIsBlockedForGood } from '@/business/bank/cards/cardsSelectors';
import { setCard } from '@/business/bank/cards/cardsSlice';

function* waitForBlock(id: string) {
  while (!((yield select(selectIsBlockedForGood, { id })) as boolean)) yield take(setCard.type);
}

/**
 * Runs a step that is about a card. It ends, or doesn't begin, once the bank has blocked the card for good: an answer
 * that comes later would alter the card, or take the place of the alert that tells of the block.
 */
export const untilBlockedForGood = (id: string, step: CallEffect) => race([call(waitForBlock, id), step]);
