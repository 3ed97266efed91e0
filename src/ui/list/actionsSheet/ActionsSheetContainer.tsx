import type { ReactNode } from 'react';
import { View } from 'react-native';
import { FrontPage } from '@/ui/navigation/TouchRest';
import { ActionsSheet } from './ActionsSheet';
import { useActionsSheetContext } from './ActionsSheetContext';
import { ActionsSheetProvider } from './ActionsSheetProvider';

/** Screen readers would read all of it before the sheet. */
function PageBeneath({ children }: { children: ReactNode }) {
  const { actionOn } = useActionsSheetContext();
  return (
    <View aria-hidden={actionOn} style={{ flex: 1 }}>
      <FrontPage pageKey={actionOn ? 'sheet' : 'page'} />
      {children}
    </View>
  );
}

/** Draws the sheet of actions over all that it holds. */
export function ActionsSheetContainer({ children }: { children: ReactNode }) {
  return (
    <ActionsSheetProvider>
      <PageBeneath>{children}</PageBeneath>
      <ActionsSheet />
    </ActionsSheetProvider>
  );
}
