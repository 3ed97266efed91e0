/*
 * Shows a few colours side by side as one radio group and reports a press through `setColor`. It
 * keeps no choice of its own; the tick follows the `color` it is given.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { THEME } from '@/core/brand/theme';
import { useIsHeld } from '@/core/navigation/pageHold';
import { useTranslation } from '@/core/texts/I18n';
import { TouchableDim } from '@/design-system/components/buttons/TouchableDim';
import { Ok } from '@/ui/icons/Ok';

/**
 * Colours serve as keys, so none may come twice. The comparison is exact, capitals included, and a
 * colour that is not in the palette leaves all unticked.
 */
type ColorSelectorProps = { palette: readonly string[]; color: string; setColor: (color: string) => void };

/** A row of round swatches, the chosen one ticked. */
export function ColorSelector({ palette, color, setColor }: ColorSelectorProps) {
  const { t } = useTranslation();
  const isHeld = useIsHeld();
  // Stands in until the first layout tells the real width.
  const [width, setWidth] = useState(20);
  // At a width of 350 each swatch is 50; five of them leave 100, spread as four gaps of 25.
  const size = width / 7;
  return (
    <View
      role="radiogroup"
      onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
      style={{ flexDirection: 'row', justifyContent: 'space-between' }}
    >
      {palette.map((each) => (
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
            borderRadius: size / 2,
            alignItems: 'center',
            justifyContent: 'center',
            backgroundColor: each,
          }}
        >
          {each === color && <Ok size={24} color={THEME.white} />}
        </TouchableDim>
      ))}
    </View>
  );
}
