import type { ReactNode } from 'react';
import { ActionsSheet } from './ActionsSheet';
import { ActionsSheetProvider } from './ActionsSheetProvider';

/** Draws the sheet of actions over all that it holds. */
export function ActionsSheetContainer({ children }: { children: ReactNode }) {
  return (
    <ActionsSheetProvider>
      {children}
      <ActionsSheet />
    </ActionsSheetProvider>
  );
}
