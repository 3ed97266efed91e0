import { useActionsSheetContext } from '@/ui/list/actionsSheet/ActionsSheetContext';
import { ListItem, type ListItemProps } from '@/ui/list/ListItem';

export type SheetRow = Pick<ListItemProps, 'icon' | 'label' | 'desc' | 'onPress'> & { id: string };

/** Gives the function that opens the application's sheet of actions with these rows. */
export function useShowSheet() {
  const { setActions, setActionOn } = useActionsSheetContext();
  return (rows: SheetRow[]) => {
    setActions(
      rows.map((row) => ({
        ...row,
        component: ListItem,
        withBackgroundIcon: false,
        arrow: false,
        iconSize: 24,
      })),
    );
    setActionOn(true);
  };
}
