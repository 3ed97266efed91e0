import { createContext } from 'react';

type OpenRow = {
  /** The id of the group's open row; empty when none is. */
  idItem: string | number;
  setIdItem: (id: string | number) => void;
};

export const ListContext = createContext<OpenRow>({ idItem: '', setIdItem: () => {} });
