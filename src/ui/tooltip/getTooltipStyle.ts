import type { ViewStyle } from 'react-native';
import { scaleUsingHeight, scaleUsingWidth } from '@/core/brand/scaling';

/** Where the box stands, seen from what was pressed. */
export const TooltipPosition = {
  BL: 'bottom-left',
  BR: 'bottom-right',
  TR: 'top-right',
  TL: 'top-left',
} as const;

export type TooltipPlace = {
  position?: (typeof TooltipPosition)[keyof typeof TooltipPosition];
  /** In design units, like the next one. A left box is measured from the screen's right edge and needs it. */
  xOffset?: number;
  yOffset?: number;
};

type Trigger = { x: number; y: number; width: number; height: number };

const GAP = scaleUsingWidth(4);

/** Puts the box beside its trigger, which has its place on the screen. */
export function getTooltipStyle(
  { x, y, width, height }: Trigger,
  screen: { width: number; height: number },
  { position = TooltipPosition.BR, xOffset, yOffset }: TooltipPlace,
): ViewStyle {
  const gap = GAP + scaleUsingHeight(yOffset);
  const side = x + scaleUsingWidth(xOffset);
  return {
    position: 'absolute',
    width: '100%',
    ...(position.startsWith('bottom') ? { top: y + height + gap } : { bottom: screen.height - y + gap }),
    ...(position.endsWith('right')
      ? { left: side, maxWidth: screen.width - x }
      : { right: side, maxWidth: x + width }),
  };
}
