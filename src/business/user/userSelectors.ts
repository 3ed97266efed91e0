/*
 * Reads the user's part of the store and the values of the forms. Most selectors take the state
 * directly, but two are functions that must first be called to give one.
 */
import type { LocalNotificationKey } from '@/business/notifications/LocalNotificationsStorage';
import type { FormsState, UserState } from '@/business/user/userTypes';

type State = { user: UserState };

export const selectAuthenticatedUser = (state: State) => state.user.authenticatedUser;
export const selectSignInSuccess = (state: State) => state.user.signInSuccess;
export const selectConnectionActionId = (state: State) => state.user.authenticatedUser?.actionId;
export const selectHasLocalNotificationBeenDeleted = (key: LocalNotificationKey) => (state: State) =>
  state.user.localNotifications[key].deleted;
/**
 * Call it even without an argument: passed as it is, it would return a function, which always
 * counts as true.
 */
export const selectHasAlreadyDisplayedSurvey = () => (state: State) => state.user.hasAlreadyDisplayedSurvey;
export const selectFormValues = <Name extends keyof FormsState>(
  state: { forms: FormsState },
  formName: Name,
) => state.forms[formName];
export const selectSignInForm = (state: { forms: FormsState }) => selectFormValues(state, 'signInForm');
