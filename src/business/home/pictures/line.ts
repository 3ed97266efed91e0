import { THEME } from '@/core/brand/theme';

/** The outline that the pictures of both tours share. */
export const LINE = {
  stroke: THEME.info[800],
  strokeWidth: '4',
  strokeLinecap: 'round',
  strokeLinejoin: 'round',
} as const;
