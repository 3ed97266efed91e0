import type { Dispatch } from '@reduxjs/toolkit';
import type { selectAuthenticatedUser } from '@/business/user/userSelectors';

type Store = { dispatch: Dispatch; getState: () => Parameters<typeof selectAuthenticatedUser>[0] };

let store: Store | undefined;

/** The store hands itself in, as it imports everything and can't be imported here. */
export function setStore(created: Store): void {
  store = created;
}

/** For functions outside screens and sagas. */
export const getStore = () => store;
