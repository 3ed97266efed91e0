/*
 * Lets a signed-in user begin to enrol a phone, follow an action until it is answered, and see the
 * enrolled phone. The code that `/enroll` hands out waits in `enrolments` until the vendor's
 * `/phones` call takes it out and makes that phone the main one.
 */
import { randomInt } from 'node:crypto';
import { text } from '../../checks';
import { refuse } from '../../refuse';
import type { Service } from '../../service';
import { defineState } from '../../world';
import { findMainPhone } from './mainPhones';
import { readScaAction } from './openScaAction';
import './scaControls';

interface Enrolment {
  code: string;
  userId: string;
  deviceName: string;
}

/** Codes under which a phone may still register with the vendor. */
export const enrolments = defineState('enrolments', (): Enrolment[] => []);

export function addScaCalls(service: Service): void {
  service.post('/enroll', { body: { deviceName: text } }, ({ body: { deviceName }, user }) => {
    if (!deviceName) refuse(400, 'required', 'deviceName');
    // `randomInt` leaves its upper bound out, so the code runs from 100000000 to 999999999: nine
    // digits, the first never a zero.
    const code = String(randomInt(100_000_000, 1_000_000_000));
    enrolments().push({ code, userId: user.id, deviceName });
    return { registrationCode: code };
  });

  service.get('/actions/:id', {}, ({ params, user }) => ({
    status: readScaAction(user.id, params.id).status,
    mainDeviceName: findMainPhone(user.id)?.deviceName,
  }));

  service.get('/devices', {}, ({ user }) => {
    const phone = findMainPhone(user.id);
    return { data: phone ? [{ deviceName: phone.deviceName, createdAt: phone.createdAt }] : [] };
  });
}
