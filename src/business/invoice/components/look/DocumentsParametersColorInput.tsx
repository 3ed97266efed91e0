/*
 * Puts the colour picker on a white card, with five theme colours in its row and the large palette
 * behind its switch. It holds no state: the picker reads the initial colour once and reports from
 * then on.
 */
import type { StyleProp, ViewStyle } from 'react-native';
import { scaleUsingWidth } from '@/core/brand/scaling';
import { THEME } from '@/core/brand/theme';
import { WhiteRoundedContainer } from '@/ui/list/WhiteRoundedContainer';
import { ColorPicker } from './ColorPicker';
import { COLOR_PICKER_PALETTE_COLORS } from './colorPickerPalette';

/**
 * Shown from left to right. A stored colour spelled differently from these opens the picker as
 * custom.
 */
const PRIMARY_COLORS = [
  THEME.black,
  THEME.warning.default,
  THEME.danger.default,
  THEME.success.default,
  THEME.info[300],
];

type DocumentsParametersColorInputProps = {
  /** Read once. */
  initialColor: string;
  /**
   * Also called on mount, with the initial colour if that is a valid code.
   */
  onChange: (color: string) => void;
  /**
   * Comes after `alignSelf` in the list, so it can override it.
   */
  style?: StyleProp<ViewStyle>;
};

/** The colour of the company's documents. */
export const DocumentsParametersColorInput = ({
  initialColor,
  onChange,
  style,
}: DocumentsParametersColorInputProps) => (
  <WhiteRoundedContainer
    shadowed
    radius={16}
    withDefaultPadding={false}
    containerStyle={[{ alignSelf: 'stretch' }, style]}
    style={{ padding: scaleUsingWidth(20) }}
  >
    <ColorPicker
      primaryColors={PRIMARY_COLORS}
      paletteColors={COLOR_PICKER_PALETTE_COLORS}
      initialColor={initialColor}
      onChange={onChange}
    />
  </WhiteRoundedContainer>
);
