import { type ReactNode, useMemo, useState } from 'react';
import { ListContext } from './ListContext';

/** Of all the accordion rows in it, in whatever lists and cards, one is open at a time. */
export function ListItemsAccordeon({ children }: { children: ReactNode }) {
  const [idItem, setIdItem] = useState<string | number>('');
  const openRow = useMemo(() => ({ idItem, setIdItem }), [idItem]);
  return <ListContext value={openRow}>{children}</ListContext>;
}
