/*
 * Lets a tester choose how the browser's finger or face check ends. The control writes the answer
 * into a shared state, and the route hands out that state.
 */
import { oneOf } from '../checks';
import { addControl, button, select } from '../controls';
import { html } from '../html';
import type { Service } from '../service';
import { defineState } from '../world';

const ANSWERS = ['none', 'accepts', 'cancels', 'not recognised', 'prompt breaks'] as const;
/**
 * Built from the same list as the select, so a new answer is offered and accepted together.
 */
const checkAnswer = oneOf(...ANSWERS);

const biometrics = defineState('biometrics', (): { answer: (typeof ANSWERS)[number] } => ({
  answer: 'none',
}));

addControl({
  title: 'Finger or face in the browser',
  render: () =>
    html`<p>${biometrics().answer}</p>${button('set-biometrics', 'Use', {}, select('answer', ANSWERS))}`,
  actions: {
    'set-biometrics': ({ answer }) => {
      biometrics().answer = checkAnswer(answer, 'answer');
    },
  },
});

/** What a phone would know of its owner: nothing to check, or how the check ends. */
export function addBiometrics(service: Service): void {
  service.get('/', { token: 'refused' }, biometrics);
}
