import { createContext } from 'react';

/** What the pager gives to each of its pages. */
export type PagerProps = {
  goToPage: (index: number) => void;
  /** Does nothing once another page is in view: the page may have waited before. */
  goToNextPage: () => void;
  goToPreviousPage: () => void;
  isInViewPort: boolean;
};

type Order = () => boolean;

type Pager = PagerProps & {
  /** Keeps the page in view while the order runs. Gives the function that ends this. */
  holdDuring: (isRunning: Order) => () => void;
};

export const PagerContext = createContext<Pager>({
  goToPage: () => {},
  goToNextPage: () => {},
  goToPreviousPage: () => {},
  isInViewPort: true,
  holdDuring: () => () => {},
});
