/*
 * Keeps one answer, 'allowed' at first, which a control changes and a call reports. It is shared
 * by all callers, not kept by user or company.
 */
import { oneOf } from '../checks';
import { addControl, button, select } from '../controls';
import type { Service } from '../service';
import { defineState } from '../world';

const ANSWERS = ['allowed', 'refused'] as const;
/**
 * Built from the same list as the select, so both know the same words.
 */
const checkAnswer = oneOf(...ANSWERS);

const permission = defineState('picturePermission', (): { answer: (typeof ANSWERS)[number] } => ({
  answer: 'allowed',
}));

addControl({
  title: 'Camera and pictures in the browser',
  render: () => button('set-pictures', 'Set', {}, select('answer', ANSWERS, permission().answer)),
  actions: {
    'set-pictures': ({ answer }) => {
      permission().answer = checkAnswer(answer, 'answer');
    },
  },
});

/** What a phone's owner would answer when the application asks for the camera or the pictures. */
export function addPicturePermissions(service: Service): void {
  // The state's own getter is the handler, so each request reads the current answer.
  service.get('/', { token: 'refused' }, permission);
}
