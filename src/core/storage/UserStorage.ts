/*
 * Keeps what the phone knows about its user under fixed keys in `ZeltoStorage`, and turns what
 * comes back into the types that callers expect. Texts and flags are read as they come, records
 * and lists are parsed from JSON, and the count is converted from text. The count and the list of
 * surveys are changed by reading, then writing the whole value again, so one change has to be
 * awaited before the next.
 */
import { EnumTrackedEvents } from '@/core/analytics/EnumTrackedEvents';
import { reportFailure } from '@/core/analytics/reportFailure';
import { trackAmplitude } from '@/core/analytics/trackAmplitude';
import { ZeltoStorage } from '@/core/storage/ZeltoStorage';

const ASYNC_STORAGE_KEY_USERNAME = 'ASYNC_STORAGE_KEY_USERNAME';
/**
 * The stored name differs from that of the constant. Changing it would leave answers already on
 * phones unread.
 */
const BIOMETRICS_SIGNIN_ACTIVATED = 'BIOMETRICS_ACTIVATED';
const BIOMETRICS_SCA_ACTIVATED = 'BIOMETRICS_SCA_ACTIVATED';
const CONNECTION_COUNT = 'CONNECTION_COUNT';
const SURVICATE_DISPLAYED_SURVEYS = 'SURVICATE_DISPLAYED_SURVEYS';
const SCA_SIGNIN_ACTION = 'SCA_SIGNIN_ACTION';
const SCA_DEVICE_INFO = 'SCA_DEVICE_INFO';

export type ScaSigninAction = { actionId: string; isValidated: boolean };
export type ScaDeviceInfo = { deviceSerialNumber?: string; deviceName?: string };

/**
 * The casts here and below check nothing. Storage turns 'true' and 'false' into booleans, so the
 * reader must suit what was written under the key.
 */
const readText = async (key: string) => (await ZeltoStorage.getItem(key)) as string | undefined;
const readFlag = async (key: string) => (await ZeltoStorage.getItem(key)) as boolean | undefined;

/**
 * Gives null for a key without text. Text that isn't JSON makes it reject, and `Value` is the
 * caller's word, not checked.
 */
async function readRecord<Value>(key: string): Promise<Value | null> {
  const text = await readText(key);
  return text ? JSON.parse(text) : null;
}

/** What the phone remembers of its user. Nothing here is secret, and all of it outlives sign-out. */
export const UserStorage = {
  async storeUsername(email: string): Promise<void> {
    try {
      await ZeltoStorage.setItem(ASYNC_STORAGE_KEY_USERNAME, email);
      trackAmplitude({
        eventType: EnumTrackedEvents.SIGN_IN_STORE_USERNAME_SUCCESS,
        eventCategory: 'REDUX',
      });
    } catch (error) {
      // Reported here and thrown again, so the caller still learns that the name wasn't kept.
      reportFailure(error, EnumTrackedEvents.SIGN_IN_STORE_USERNAME_FAIL, { level: 'error' });
      throw error;
    }
  },
  getUsername: () => readText(ASYNC_STORAGE_KEY_USERNAME),

  // Undefined until the user has answered, then true or false: test for undefined before taking it
  // as a no.
  getSignInBiometricsActivated: () => readFlag(BIOMETRICS_SIGNIN_ACTIVATED),
  setSignInBiometricsActivated: (flag: boolean) => ZeltoStorage.setItem(BIOMETRICS_SIGNIN_ACTIVATED, flag),
  /** The question comes again. */
  forgetSignInBiometrics: () => ZeltoStorage.removeItem(BIOMETRICS_SIGNIN_ACTIVATED),
  getScaBiometricsActivated: () => readFlag(BIOMETRICS_SCA_ACTIVATED),
  setScaBiometricsActivated: (flag: boolean) => ZeltoStorage.setItem(BIOMETRICS_SCA_ACTIVATED, flag),

  /** The stored count plus one: what the next increment will store. */
  getConnectionCount: async () => Number((await readText(CONNECTION_COUNT)) ?? 0) + 1,
  // Returns the number just stored: 1 on the first call, 2 on the second.
  async incrementConnectionCount(): Promise<number> {
    const count = await UserStorage.getConnectionCount();
    await ZeltoStorage.setItem(CONNECTION_COUNT, count);
    return count;
  },

  getSurvicateDisplayedSurveys: async () => (await readRecord<string[]>(SURVICATE_DISPLAYED_SURVEYS)) ?? [],
  async setSurvicateDisplayedSurveys(eventName: string): Promise<void> {
    const names = await UserStorage.getSurvicateDisplayedSurveys();
    // The new name goes last, and a name already in the list is added again.
    await ZeltoStorage.setItem(SURVICATE_DISPLAYED_SURVEYS, [...names, eventName]);
  },

  // Replaces the whole record, so leaving out `isValidated` sets it back to false.
  storeScaSigninAction: (actionId: string, isValidated = false) =>
    ZeltoStorage.setItem(SCA_SIGNIN_ACTION, { actionId, isValidated }),
  getScaSigninAction: () => readRecord<ScaSigninAction>(SCA_SIGNIN_ACTION),
  // Picks the two fields, so that nothing else the given object carries is stored.
  storeScaDeviceInfo: ({ deviceSerialNumber, deviceName }: ScaDeviceInfo) =>
    ZeltoStorage.setItem(SCA_DEVICE_INFO, { deviceSerialNumber, deviceName }),
  getScaDeviceInfo: () => readRecord<ScaDeviceInfo>(SCA_DEVICE_INFO),
};
