/*
 * Draws rows of colour squares that act as one radio group. The parent owns the chosen colour: a
 * press only reports through `setColor`, and the tick moves when `color` comes back changed.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { scaleUsingWidth } from '@/core/brand/scaling';
import { THEME } from '@/core/brand/theme';
import { useIsHeld } from '@/core/navigation/pageHold';
import { useTranslation } from '@/core/texts/I18n';
import { TouchableDim } from '@/design-system/components/buttons/TouchableDim';

type ColorPaletteProps = {
  /**
   * Each row is keyed by its first colour and each square by its own, so first colours must differ
   * between rows, and colours within a row.
   */
  palette: readonly (readonly string[])[];
  color: string;
  setColor: (color: string) => void;
};

/** A grid of many colours, twelve in a row. */
export function ColorPalette({ palette, color, setColor }: ColorPaletteProps) {
  const { t } = useTranslation();
  const isHeld = useIsHeld();
  // Zero until the first layout, so the squares have no size before it.
  const [width, setWidth] = useState(0);
  // A width of 360 gives squares of 30. A shorter row leaves its end empty.
  const size = width / 12;
  return (
    <View
      role="radiogroup"
      onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
      style={{ borderRadius: 8, overflow: 'hidden' }}
    >
      {palette.map((row) => (
        <View key={row[0]} style={{ flexDirection: 'row' }}>
          {row.map((each) => (
            <TouchableDim
              key={each}
              role="radio"
              aria-label={t('common.color', { color: each })}
              aria-checked={each === color}
              disabled={isHeld}
              onPress={() => setColor(each)}
              style={{
                width: size,
                height: size,
                backgroundColor: each,
                borderColor: THEME.white,
                borderWidth: each === color ? scaleUsingWidth(2) : 0,
              }}
            />
          ))}
        </View>
      ))}
    </View>
  );
}
