import { daysAgo, defineState } from '../../world';

/** The one phone on which a user approves operations. */
export interface MainPhone {
  userId: string;
  /** The vendor's number of the phone. */
  serial: string;
  deviceName: string;
  createdAt: string;
  pin: string;
  /** In a row; the third locks the PIN. */
  wrongPins: number;
  /** One-time codes given out for a biometric check and not used yet. */
  otps: string[];
  pushToken?: string;
}

/** PIN of the phones that are enrolled from the start. */
export const SEEDED_PIN = '135790';

export const mainPhones = defineState('mainPhones', (): MainPhone[] => [
  {
    userId: 'user-elise',
    serial: 'SANDBOX-PHONE-1',
    deviceName: 'Téléphone d’Élise',
    createdAt: daysAgo(90),
    pin: SEEDED_PIN,
    wrongPins: 0,
    otps: [],
  },
]);

/** A user has one such phone, and a phone one such user. */
export function setMainPhone(phone: MainPhone): void {
  const others = mainPhones().filter(
    ({ userId, serial }) => userId !== phone.userId && serial !== phone.serial,
  );
  mainPhones().splice(0, Number.POSITIVE_INFINITY, ...others, phone);
}

export const findMainPhone = (userId: string) => mainPhones().find((phone) => phone.userId === userId);
