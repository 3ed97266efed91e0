/*
 * Draws a header in three columns, of 10%, 80% and 10% of the width: the back button, the title
 * with what belongs under it, and the icons. A press on the back button goes through `onClose`,
 * which receives `goBack` and by default runs it at once. Whether there is a screen to return to
 * decides both the icon shown and where `goBack` leads.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { colorWithOpacity } from '@/core/brand/colorWithOpacity';
import { scaleUsingWidth } from '@/core/brand/scaling';
import { THEME } from '@/core/brand/theme';
import { HEADER_HEIGHT } from '@/core/navigation/headerHeight';
import { canGoBack, goBackWithRef } from '@/core/navigation/navigationHelpers';
import { showTabs } from '@/core/navigation/showTabs';
import { useTranslation } from '@/core/texts/I18n';
import { Buttons } from '@/design-system/components/buttons/Buttons';
import { Typography } from '@/design-system/components/typography/Typography';
import { SafeAreaContainer } from '@/ui/containers/SafeAreaContainer';
import { ArrowLeft } from '@/ui/icons/ArrowLeft';
import { Cross } from '@/ui/icons/Cross';
import { NavBarIcon, type NavBarIconProps } from './NavBarIcon';

export type NavBarLevel2Props = {
  title?: string;
  /**
   * Their labels serve as React keys, so no two icons of a header may share one.
   */
  icons?: NavBarIconProps[];
  /**
   * Also turns the background white.
   */
  withShadow?: boolean;
  /** Shows a cross in place of the arrow. */
  noBackArrow?: boolean;
  /** Called in place of the way back, which it may run when it wants. */
  onClose?: (goBack: () => void) => void;
  /** Of the whole header. Its colour is that of the back icon and the title. */
  style?: StyleProp<ViewStyle & { color?: string }>;
  noPaddingTop?: boolean;
  /**
   * Gives way to the white of `withShadow`, and both give way to a background set in `style`.
   */
  backgroundColor?: string;
  /** Drawn under the title. */
  children?: ReactNode;
};

const SHADOW = {
  backgroundColor: THEME.white,
  boxShadow: `0px 1px 1.41px ${colorWithOpacity(THEME.black, 0.2)}`,
};
/** Over the title, whose box reaches into it. */
const SIDE: ViewStyle = { zIndex: 1, width: '10%', flexDirection: 'row' };

/**
 * Asks again at the moment of the press, as the history may have changed since the header was
 * drawn. With nothing to go back to, the tabs are shown, so the button still leads somewhere.
 */
function goBack() {
  if (canGoBack()) goBackWithRef();
  else showTabs();
}

/** Header of a second-level screen. */
export function NavBarLevel2({
  title,
  icons = [],
  withShadow = false,
  noBackArrow = false,
  onClose = (run) => run(),
  style,
  noPaddingTop = false,
  backgroundColor = THEME.transparent,
  children,
}: NavBarLevel2Props) {
  const { t } = useTranslation();
  // Takes the colour out, since it is meant for the icon and the title and not for the box.
  // Flattening comes first because `style` may be a nested list, in which later entries win: [{
  // color: 'red' }, { height: 10 }] gives 'red' and a box style of { height: 10 }.
  const { color = THEME.info[800], ...boxStyle } = StyleSheet.flatten(style) ?? {};
  // A missing history brings the cross as well. `noBackArrow` changes only the icon and its label:
  // the press still goes back where that is possible.
  const isClosing = noBackArrow || !canGoBack();
  // Needs its capital letter: JSX would take a lower-case name for a built-in element.
  const BackIcon = isClosing ? Cross : ArrowLeft;

  // The side columns are moved inwards by 16, over the edge of the title's box. Its padding of 30
  // leaves 14 between them and the text, before scaling. Icons too wide for their 10% spill
  // towards the title, as they are aligned to the outer end.
  return (
    <SafeAreaContainer
      noPaddingBottom
      noPaddingTop={noPaddingTop}
      style={[{ backgroundColor }, withShadow && SHADOW, boxStyle]}
    >
      <View
        style={{
          flexDirection: 'row',
          alignItems: 'center',
          justifyContent: 'center',
          height: HEADER_HEIGHT.large,
        }}
      >
        <View style={[SIDE, { left: scaleUsingWidth(16) }]}>
          <Buttons.Icon
            icon={<BackIcon size={32} color={color} />}
            label={t(isClosing ? 'common.close' : 'common.goBack')}
            onPress={() => onClose(goBack)}
          />
        </View>
        <View style={{ width: '80%', paddingHorizontal: scaleUsingWidth(30), alignItems: 'center' }}>
          {title ? (
            <Typography.Text
              text={title}
              role="heading"
              family="MONTSERRAT_EXTRABOLD"
              weight="H5"
              color={color}
              centered
            />
          ) : null}
          {children}
        </View>
        <View style={[SIDE, { right: scaleUsingWidth(16), justifyContent: 'flex-end' }]}>
          {icons.map((icon) => (
            <NavBarIcon key={icon.label} {...icon} />
          ))}
        </View>
      </View>
    </SafeAreaContainer>
  );
}
