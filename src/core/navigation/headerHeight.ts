/*
 * Header heights for three variants, scaled once when the module loads.
 */
import { scaleUsingHeight } from '@/core/brand/scaling';

export const HEADER_HEIGHT = {
  none: 0,
  minimal: scaleUsingHeight(20),
  large: scaleUsingHeight(70),
} as const;
