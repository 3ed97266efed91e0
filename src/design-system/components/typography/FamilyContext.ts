import { createContext } from 'react';
import type { FontFamily } from './Fonts';

/** The family of the text around. */
export const FamilyContext = createContext<FontFamily | undefined>(undefined);
