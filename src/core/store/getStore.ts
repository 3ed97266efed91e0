import type { Dispatch } from '@reduxjs/toolkit';
import type { selectDocumentEditor } from '@/business/invoice/documentSelectors';
import type { selectAuthenticatedUser } from '@/business/user/userSelectors';

type State = Parameters<typeof selectAuthenticatedUser>[0] & Parameters<typeof selectDocumentEditor>[0];
type Store = { dispatch: Dispatch; getState: () => State };

let store: Store | undefined;

/** The store hands itself in, as it imports everything and can't be imported here. */
export function setStore(created: Store): void {
  store = created;
}

/** For functions outside screens and sagas. */
export const getStore = () => store;
