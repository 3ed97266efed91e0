import { CommonActions } from '@react-navigation/native';
import type { Dispatch } from '@reduxjs/toolkit';
import { getAuthorization, signInSuccess } from '@/business/user/userActions';
import { navigationRef } from '@/core/navigation/navigationRef';

/** Ends a sign-in: these pages, the last one in front, take the place of all that led here. */
export function enterApplication(dispatch: Dispatch, pages: string[]): void {
  const routes = pages.map((name) => ({ name }));
  navigationRef.dispatch(CommonActions.reset({ index: routes.length - 1, routes }));
  dispatch(signInSuccess());
  dispatch(getAuthorization());
}
