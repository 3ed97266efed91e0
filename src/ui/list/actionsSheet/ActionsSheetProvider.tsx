/*
 * Keeps whether the sheet is open and which actions it holds, and gives both to the context.
 * Readers get the actions with `onPress` wrapped to close the sheet afterwards, while the state
 * keeps them as they were given.
 */
import { type ReactNode, useMemo, useState } from 'react';
import { logUnlessReported } from '@/core/errors/logging';
import type { ListItemData } from '@/ui/list/ListItems';
import { ActionsSheetContext } from './ActionsSheetContext';

export function ActionsSheetProvider({ children }: { children: ReactNode }) {
  const [actionOn, setActionOn] = useState(false);
  const [stored, setActions] = useState<ListItemData[]>([]);

  const sheet = useMemo(() => {
    const closeAfter = (onPress: () => void) => async () => {
      try {
        await onPress();
        setActionOn(false);
      } catch (error) {
        // The row that was pressed awaits nothing.
        logUnlessReported(error);
      }
    };
    return {
      actionOn,
      setActionOn,
      actions: stored.map((action) =>
        action.onPress ? { ...action, onPress: closeAfter(action.onPress) } : action,
      ),
      setActions,
      // Works on the stored actions, not on the wrapped ones: otherwise each change of the spinner
      // would wrap `onPress` once more.
      setActionIsLoadingById: (id: ListItemData['id'], isLoading: boolean) =>
        setActions((actions) =>
          actions.map((action) => (action.id === id ? { ...action, isLoading } : action)),
        ),
    };
  }, [actionOn, stored]);

  return <ActionsSheetContext value={sheet}>{children}</ActionsSheetContext>;
}
