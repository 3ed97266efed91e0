/*
 * Sends six-digit codes to a user's authenticator and checks them when they come back. Sending
 * stores the code under a random name and hands that name to the caller; checking needs name,
 * digits and user to agree, then uses the code up and marks its authenticator active. One that is
 * added later starts inactive, so it takes such a round to activate it.
 */
import { randomInt, randomUUID } from 'node:crypto';
import { sendMessage } from '../../messages';
import { users } from '../../personas';
import { defineState } from '../../world';

/** A way to get a code to a user. */
interface Authenticator {
  id: string;
  userId: string;
  /** False until the first right code. */
  active: boolean;
  oob_channel: 'sms' | 'email';
  phoneNumber: string;
}

interface SmsCode {
  oobCode: string;
  authenticatorId: string;
  code: string;
}

export const authenticators = defineState('authenticators', (): Authenticator[] =>
  users().flatMap(({ id: userId, phoneNumber }) => {
    const authenticator = (name: string, phone: string, active = true): Authenticator => ({
      id: `sms|${name}-${userId}`,
      userId,
      active,
      oob_channel: 'sms',
      phoneNumber: phone,
    });
    if (userId === 'user-karim') {
      return [
        { ...authenticator('mail', ''), oob_channel: 'email' },
        authenticator('abandoned', '+33639980098', false),
        authenticator('other', '+33639980099'),
      ];
    }
    return phoneNumber ? [authenticator('own', phoneNumber)] : [];
  }),
);

const smsCodes = defineState('smsCodes', (): SmsCode[] => []);

export function addAuthenticator(userId: string, phoneNumber: string): Authenticator {
  const added: Authenticator = {
    id: `sms|${randomUUID()}`,
    userId,
    active: false,
    oob_channel: 'sms',
    phoneNumber,
  };
  authenticators().push(added);
  return added;
}

/** Gives the name under which the code can be checked. */
export function sendSmsCode({ id, phoneNumber }: Authenticator): string {
  // The upper bound is excluded, so the draw runs from 0 to 999999, and the padding keeps six
  // digits: 42 becomes 000042.
  const sent = {
    oobCode: randomUUID(),
    authenticatorId: id,
    code: String(randomInt(1_000_000)).padStart(6, '0'),
  };
  smsCodes().push(sent);
  sendMessage('SMS', phoneNumber, `Votre code de vérification : ${sent.code}`);
  return sent.oobCode;
}

/** A right code is good once, and proves that its number can be used. */
export function checkSmsCode(userId: string, oobCode: string, code: string): boolean {
  const index = smsCodes().findIndex((sent) => sent.oobCode === oobCode && sent.code === code);
  const authenticator = authenticators().find(
    (each) => each.userId === userId && each.id === smsCodes()[index]?.authenticatorId,
  );
  // Without a matching code the index is -1 and no authenticator is found. Returning here keeps
  // that -1 from the splice below, which would remove the newest code. A code of another user's
  // authenticator fails here too and stays usable.
  if (!authenticator) return false;
  smsCodes().splice(index, 1);
  authenticator.active = true;
  return true;
}
