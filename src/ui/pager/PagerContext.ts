import { createContext } from 'react';

/** What the pager gives to each of its pages. */
export type PagerProps = {
  goToPage: (index: number) => void;
  /** Does nothing once another page is in view: the page may have waited before. */
  goToNextPage: () => void;
  goToPreviousPage: () => void;
  isInViewPort: boolean;
};

export const PagerContext = createContext<PagerProps>({
  goToPage: () => {},
  goToNextPage: () => {},
  goToPreviousPage: () => {},
  isInViewPort: true,
});
