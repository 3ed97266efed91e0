import { THEME } from '@/core/brand/theme';

/** The outline that the pictures of notifications share. */
export const LINE = {
  stroke: THEME.info[800],
  strokeWidth: '3',
  strokeLinecap: 'round',
  strokeLinejoin: 'round',
} as const;
