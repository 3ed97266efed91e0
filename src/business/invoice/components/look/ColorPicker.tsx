/*
 * Holds one colour and shows it in up to three places: the short row, the text field and the large
 * palette. All of them change it through `choose`, which keeps whatever was entered but passes
 * only complete hex codes to `onChange`. The switch merely shows or hides the last two, except
 * that switching off may replace the colour.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { View } from 'react-native';
import Animated from 'react-native-reanimated';
import { scaleUsingHeight } from '@/core/brand/scaling';
import { useTranslation } from '@/core/texts/I18n';
import { Typography } from '@/design-system/components/typography/Typography';
import { FieldLegend } from '@/ui/forms/FieldLegend';
import { FieldTextInput } from '@/ui/forms/FieldTextInput';
import { FormSwitch } from '@/ui/forms/FormSwitch';
import { ColorPalette } from './ColorPalette';
import { ColorSelector } from './ColorSelector';

/**
 * Needs the sign and exactly three or six digits: "#123" passes, while "#12", "#ABCD" and "ABCDEF"
 * do not.
 */
const HEX_CODE = /^#([A-Fa-f0-9]{6}|[A-Fa-f0-9]{3})$/;
/**
 * Ticked in the short row only if `primaryColors` holds this exact text.
 */
const FALLBACK = '#000000';

type ColorPickerProps = {
  primaryColors: readonly string[];
  paletteColors: readonly (readonly string[])[];
  /** Read once. */
  initialColor: string;
  /** Told every colour that is chosen, and no text that isn't one. */
  onChange?: (color: string) => void;
};

/** A few colours, and behind a switch all others. */
export function ColorPicker({ primaryColors, paletteColors, initialColor, onChange }: ColorPickerProps) {
  const { t } = useTranslation();
  /** As it was chosen or typed so far. */
  const [color, setColor] = useState(initialColor);
  // Compared letter by letter: "#ff9649" is not found beside "#FF9649", so the picker starts as
  // custom.
  const [isCustom, setIsCustom] = useState(!primaryColors.includes(initialColor));
  const isValid = HEX_CODE.test(color);

  // The text is kept even when incomplete, or nobody could type a code. From "#1" over "#12" to
  // "#123", only the last is told.
  function choose(next: string) {
    setColor(next);
    if (HEX_CODE.test(next)) onChange?.(next);
  }
  // Reads the first render's values without being a dependency, so a new `onChange` does not tell
  // the colour again. An invalid or empty initial colour is not told.
  const tellInitial = useEffectEvent(() => isValid && onChange?.(color));
  // `void` drops the result, which React would otherwise take for a cleanup function.
  useEffect(() => void tellInitial(), []);

  // Switching on tells nothing. Switching off keeps "#FF9649" if it is in the row, but turns
  // "#123456" into the fallback and tells it.
  function switchCustom(isOn: boolean) {
    setIsCustom(isOn);
    // What stays must be among the colours in view.
    if (!isOn && !primaryColors.includes(color)) choose(FALLBACK);
  }

  // Shared by the field and its legend, so that both show the same state. An empty text is no
  // error.
  const status = {
    value: color,
    error: color && !isValid ? t('errors.front.hexa_invalid') : undefined,
    touched: true,
  };
  return (
    <View style={{ gap: scaleUsingHeight(16) }}>
      <ColorSelector palette={primaryColors} color={color} setColor={choose} />
      <View style={{ flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' }}>
        <Typography.Text text={t('common.customColor')} family="MUKTA_BOLD" weight="H4" />
        <FormSwitch label={t('common.customColor')} value={isCustom} onValueChange={switchCustom} />
      </View>
      {isCustom && (
        <Animated.View
          style={{
            gap: scaleUsingHeight(8),
            animationName: { from: { opacity: 0 }, to: { opacity: 1 } },
            animationDuration: 300,
          }}
        >
          {/* In no `FieldWrapper`: there an error would wait until the field is left. */}
          <View>
            <FieldTextInput
              {...status}
              withLabel={false}
              placeholder={t('common.hexadecimalCode')}
              autoCapitalize="none"
              autoCorrect={false}
              onChangeText={choose}
            />
            <FieldLegend {...status} />
          </View>
          <ColorPalette palette={paletteColors} color={color} setColor={choose} />
        </Animated.View>
      )}
    </View>
  );
}
