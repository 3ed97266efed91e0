import type { ReactElement } from 'react';
import { View } from 'react-native';
import { scaleUsingWidth } from '@/core/brand/scaling';
import { Brush } from '@/design-system/components/typography/Brush';

type BrushedCustomProps = {
  icon: ReactElement;
  /** Draws the stroke. */
  focused?: boolean;
  brushColor?: string;
  /** In design units, like the next four. */
  brushWidth?: number;
  brushHeight?: number;
  /** Takes the place of a width or height of 0. */
  brushSize?: number;
  brushTop?: number;
  brushLeft?: number;
  brushOpacity?: number;
  opacity?: number;
};

/** An icon over a painted stroke. */
export function BrushedCustom({
  icon,
  focused = false,
  brushColor,
  brushWidth = 19,
  brushHeight = 19,
  brushSize = 19,
  brushTop = 0,
  brushLeft = 0,
  brushOpacity = 1,
  opacity = 1,
}: BrushedCustomProps) {
  return (
    <View style={{ opacity }}>
      {focused && (
        <Brush
          color={brushColor}
          width={brushWidth}
          height={brushHeight}
          size={brushSize}
          opacity={brushOpacity}
          style={{ position: 'absolute', top: scaleUsingWidth(brushTop), left: scaleUsingWidth(brushLeft) }}
        />
      )}
      {/* In a box of its own, or a browser would paint it under the stroke. */}
      <View>{icon}</View>
    </View>
  );
}
