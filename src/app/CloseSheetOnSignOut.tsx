import { useEffect } from 'react';
import { useSelector } from 'react-redux';
import { selectSignInSuccess } from '@/business/user/userSelectors';
import { useActionsSheetContext } from '@/ui/list/actionsSheet/ActionsSheetContext';

/** The sheet lies over all screens: it would go on offering what belongs to the former user. */
export function CloseSheetOnSignOut() {
  const isSignedIn = useSelector(selectSignInSuccess);
  const { setActionOn, setActions } = useActionsSheetContext();
  useEffect(() => {
    if (!isSignedIn) return;
    return () => {
      setActionOn(false);
      setActions([]);
    };
  }, [isSignedIn, setActionOn, setActions]);
  return null;
}
