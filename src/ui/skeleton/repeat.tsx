import { Fragment, type ReactNode } from 'react';

/** So many copies of a placeholder. */
export const repeat = (number: number, copy: ReactNode) =>
  Array.from({ length: number }, (_, index) => <Fragment key={index}>{copy}</Fragment>);
