/*
 * Plays the vendor's side of an approval: a phone registers with an enrolment code, fetches the
 * requests that wait for its user, and approves or rejects them with a PIN or a one-time code. The
 * serial in the body tells which phone is calling, and through it whose approvals count. Verdicts
 * go to `answerApproval`, while wrong tries and unused codes are kept on the phone's record.
 */
import { randomUUID } from 'node:crypto';
import { type Approval, answerApproval, approvalStatus, approvals } from '../../approvals';
import { optional, text } from '../../checks';
import { refuse } from '../../refuse';
import type { Service } from '../../service';
import { daysAgo } from '../../world';
import { type MainPhone, mainPhones, setMainPhone } from './mainPhones';
import { messageIdOf } from './messageIdOf';
import { requestHabits, shorten } from './requestHabits';
import { enrolments } from './scaCalls';

const MAX_WRONG_PINS = 3;
const LOCKED = 'Exception: Account locked due to too many failed attempts.';

/** The vendor's texts are what the application tells the failures apart by. */
function requirePhone(serial: string): MainPhone {
  return mainPhones().find((phone) => phone.serial === serial) ?? refuse(403, 'Device not enrolled');
}

/**
 * Either proof is enough. A one-time code that matches is removed in the same step, so it works
 * once; a PIN can be used again.
 */
function isProven(phone: MainPhone, { pin, otp }: { pin?: string; otp?: string }): boolean {
  const index = phone.otps.indexOf(otp ?? '');
  if (index >= 0) phone.otps.splice(index, 1);
  return index >= 0 || pin === phone.pin;
}

function describe(operation: Approval['operation']): Approval['operation'] {
  const { beneficiaryName } = operation;
  // The short name goes into a copy, so the stored operation keeps the full one: "Bois du
  // Littoral" is sent as "LITTORAL B.".
  if (!beneficiaryName || !requestHabits().hasShortNames) return operation;
  return { ...operation, beneficiaryName: shorten(beneficiaryName) };
}

/** Plays the vendor's server for the stand-in of its kit; no other program calls it. */
export function addScaVendor(service: Service): void {
  service.post(
    '/phones',
    { token: 'refused', body: { code: text, pin: text, serial: text } },
    ({ body: { code, pin, serial } }) => {
      const enrolment = enrolments().find((each) => each.code === code) ?? refuse(403, 'Registration failed');
      // Taken out on first use, so a second phone with the same code gets "Registration failed".
      enrolments().splice(enrolments().indexOf(enrolment), 1);
      const { userId, deviceName } = enrolment;
      setMainPhone({ userId, serial, deviceName, createdAt: daysAgo(0), pin, wrongPins: 0, otps: [] });
    },
  );

  service.post('/messages', { token: 'refused', body: { serial: text } }, ({ body }) => {
    // An unknown serial is no error here, unlike in the calls that use `requirePhone`: without a
    // phone no approval's owner matches, and the list stays empty.
    const phone = mainPhones().find(({ serial }) => serial === body.serial);
    return {
      messages: approvals()
        .filter((approval) => approval.userId === phone?.userId && approvalStatus(approval) === 'PENDING')
        .filter(({ arrivesAt = 0 }) => arrivesAt <= Date.now())
        .map((approval) => ({
          messageId: messageIdOf(approval),
          timestamp: approval.openedAt,
          signData: approval.isUnreadable ? '{' : JSON.stringify(describe(approval.operation)),
        })),
    };
  });

  for (const [verdict, status] of [
    ['approve', 'VALIDATED'],
    ['reject', 'REFUSED'],
  ] as const) {
    service.post(
      `/messages/:messageId/${verdict}`,
      { token: 'refused', body: { serial: text, pin: optional(text), otp: optional(text) } },
      ({ params, body }) => {
        const phone = requirePhone(body.serial);
        const approval =
          approvals().find(
            (each) => each.userId === phone.userId && messageIdOf(each) === params.messageId,
          ) ?? refuse(404, 'Message unknown');
        // Comes before the proof, so a request that has expired costs neither a one-time code nor
        // a try at the PIN.
        if (approvalStatus(approval) === 'EXPIRED') refuse(410, 'Timeframe exceeded');
        // The count is tested first: on a locked phone even the right PIN fails, and `isProven`
        // does not run, so no one-time code is spent.
        if (phone.wrongPins < MAX_WRONG_PINS && isProven(phone, body)) {
          phone.wrongPins = 0;
          answerApproval(approval.id, status);
          return { result: 'OK' };
        }
        // From 0, the first two failures are refused with 403; the third brings the count to 3 and
        // returns the lock text as an ordinary result. Later tries get that text as well, until
        // the count is set back.
        phone.wrongPins += 1;
        return phone.wrongPins < MAX_WRONG_PINS ? refuse(403, 'Verification failed') : { result: LOCKED };
      },
    );
  }

  service.post('/one-time-codes', { token: 'refused', body: { serial: text } }, ({ body }) => {
    const otp = randomUUID();
    requirePhone(body.serial).otps.push(otp);
    return { otp };
  });

  service.post('/push-tokens', { token: 'refused', body: { serial: text, token: text } }, ({ body }) => {
    requirePhone(body.serial).pushToken = body.token;
  });
}
