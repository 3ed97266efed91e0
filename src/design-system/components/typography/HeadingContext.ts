import { createContext } from 'react';

/** The id that the headings of a modal bear, so that screen readers call the modal by them. */
export const HeadingContext = createContext<string | undefined>(undefined);
