import { createContext, useContext } from 'react';
import type { ListItemData } from '@/ui/list/ListItems';

export type ActionsSheetState = {
  /** Whether the sheet is open. */
  actionOn: boolean;
  setActionOn: (on: boolean) => void;
  actions: ListItemData[];
  /** The sheet closes when a row's `onPress` is done, also an asynchronous one; if it fails, the sheet stays. */
  setActions: (actions: ListItemData[]) => void;
  /** Shows a spinner on a row, until the next `setActions`. */
  setActionIsLoadingById: (id: ListItemData['id'], isLoading: boolean) => void;
};

const doNothing = () => {};

export const ActionsSheetContext = createContext<ActionsSheetState>({
  actionOn: false,
  setActionOn: doNothing,
  actions: [],
  setActions: doNothing,
  setActionIsLoadingById: doNothing,
});

/** The application's one sheet of actions: fill it with `setActions` and open it with `setActionOn`. */
export const useActionsSheetContext = () => useContext(ActionsSheetContext);
