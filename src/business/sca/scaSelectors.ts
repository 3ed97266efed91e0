import type { ScaState } from '@/business/sca/scaTypes';
import { selectAuthenticatedUser } from '@/business/user/userSelectors';

type State = { sca: ScaState };
type UserState = Parameters<typeof selectAuthenticatedUser>[0];

export const selectMessages = (state: State) => state.sca.messages;
export const selectDeviceSerialNumber = (state: State) => state.sca.deviceSerialNumber;
export const selectShownMessageId = (state: State) => state.sca.shownMessageId;
export const selectFetchMessageInterval = (state: State) => state.sca.fetchMessageInterval;
// A user has one enrolled phone at a time.
export const selectDeviceName = (state: State) => state.sca.devices?.[0]?.deviceName;
export const selectDeviceSynchroDate = (state: State) => state.sca.devices?.[0]?.createdAt;
/** Whether this phone is the one that approves the user's operations. */
export const selectIsMainDevice = (state: UserState) => selectAuthenticatedUser(state)?.isMainDevice;
/** Whether the user has such a phone. */
export const selectIsEnrolled = (state: UserState) => selectAuthenticatedUser(state)?.isEnrolled;
