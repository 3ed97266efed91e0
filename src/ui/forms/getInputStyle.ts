import { Platform, type StyleProp, type TextStyle } from 'react-native';
import { scaleUsingWidth } from '@/core/brand/scaling';
import { Fonts } from '@/design-system/components/typography/Fonts';
import { EnumFieldTextTheme } from './EnumFieldTextTheme';

/** Text lies a little differently in the two platforms' inputs. */
const { top, topSmall, hidden, belowLines } = Platform.select({
  ios: { top: 19, topSmall: 8, hidden: 77, belowLines: 12 },
  default: { top: 17, topSmall: 6, hidden: 70, belowLines: 15 },
});

const MULTILINE: TextStyle = { flexGrow: 1, verticalAlign: 'top' };
/** The field's border shows the focus already. An input grows with its text only where the browser is told so. */
const IN_BROWSER = Platform.OS === 'web' && ({ outlineStyle: 'none', fieldSizing: 'content' } as object);

type InputLook = {
  color: string;
  showsPlaceholder: boolean;
  theme: EnumFieldTextTheme;
  withLabel: boolean;
  multiline: boolean;
  awayFromKeyboard: number;
};

/**
 * The input reaches far below its box, which hides that part: a page that moves the focused input above the
 * keyboard thus leaves room between the two. Only the browser would scroll the text within the box instead.
 */
export function getInputStyle(look: InputLook): StyleProp<TextStyle> {
  const shownBottom = look.multiline ? belowLines : 4;
  const bottom = Platform.OS === 'web' ? shownBottom : hidden + look.awayFromKeyboard;
  const paddingTop = look.theme === EnumFieldTextTheme.small ? topSmall : look.withLabel ? top : top - 5;
  return [
    {
      width: '100%',
      paddingTop: scaleUsingWidth(paddingTop),
      paddingBottom: scaleUsingWidth(bottom),
      marginBottom: scaleUsingWidth(shownBottom - bottom),
      // Within the input, which would cut off the foot of a "j".
      paddingHorizontal: scaleUsingWidth(3),
      fontSize: Fonts.SIZES.H4,
      fontFamily: Fonts.FAMILIES[look.showsPlaceholder ? 'MUKTA_REGULAR' : 'MUKTA_BOLD'],
      color: look.color,
    },
    look.multiline && MULTILINE,
    IN_BROWSER,
  ];
}
