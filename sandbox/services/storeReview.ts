/*
 * Lets the control page choose what a browser's request for a store review is told, `unavailable`
 * until something else is set. The state itself is the reply, so a change shows in the next
 * request.
 */
import { oneOf } from '../checks';
import { addControl, button, select } from '../controls';
import { html } from '../html';
import type { Service } from '../service';
import { defineState } from '../world';

/**
 * The state's type, the select and the check of the submitted value all follow this list.
 */
const ANSWERS = ['unavailable', 'shown', 'fails'] as const;
const checkAnswer = oneOf(...ANSWERS);

const storeReview = defineState('storeReview', (): { answer: (typeof ANSWERS)[number] } => ({
  answer: 'unavailable',
}));

addControl({
  title: 'Review in the store, asked for in the browser',
  render: () =>
    html`<p>${storeReview().answer}</p>${button('set-store-review', 'Use', {}, select('answer', ANSWERS))}`,
  actions: {
    'set-store-review': ({ answer }) => {
      storeReview().answer = checkAnswer(answer, 'answer');
    },
  },
});

/** What becomes of the phone's own question for a review. */
export function addStoreReview(service: Service): void {
  service.get('/', { token: 'refused' }, storeReview);
}
