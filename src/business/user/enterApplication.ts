import type { Dispatch } from '@reduxjs/toolkit';
import { getAuthorization, signInSuccess } from '@/business/user/userActions';
import { resetMainStack } from '@/core/navigation/navigationHelpers';

/** Ends a sign-in: these pages, the last one in front, take the place of all that led here. */
export function enterApplication(dispatch: Dispatch, pages: string[]): void {
  resetMainStack(pages.map((name) => ({ name })));
  dispatch(signInSuccess());
  dispatch(getAuthorization());
}
