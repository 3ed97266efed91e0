/*
 * Draws the bar at the top of a screen: a left slot with a back arrow or the caller's own element,
 * the title with its subtitle, and a right slot. Each setting of its look may come from the props
 * or from the parameters of the route, and the two are merged before anything is drawn. The top
 * inset is added to the height and again as padding, so that the background fills it while the
 * content stays below.
 */
import type { ReactElement } from 'react';
import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { colorWithOpacity } from '@/core/brand/colorWithOpacity';
import { scaleUsingHeight, scaleUsingWidth } from '@/core/brand/scaling';
import { THEME } from '@/core/brand/theme';
import { HEADER_HEIGHT } from '@/core/navigation/headerHeight';
import { goBackWithRef } from '@/core/navigation/navigationHelpers';
import { useTranslation } from '@/core/texts/I18n';
import { Buttons } from '@/design-system/components/buttons/Buttons';
import { Typography } from '@/design-system/components/typography/Typography';
import { ArrowLeft } from '@/ui/icons/ArrowLeft';

export const EnumHeaderTheme = { black: 'black', white: 'white', transparent: 'transparent' } as const;
/**
 * The union of the values above, so a theme added there is accepted here at once.
 */
type HeaderTheme = (typeof EnumHeaderTheme)[keyof typeof EnumHeaderTheme];

/**
 * As a `Record` over the themes it won't compile while one of them lacks its colours.
 */
const COLORS: Record<HeaderTheme, { background: string; text: string }> = {
  black: { background: THEME.black, text: THEME.white },
  white: { background: THEME.white, text: THEME.black },
  transparent: { background: THEME.transparent, text: THEME.black },
};

/** A screen may also set these as parameters of its route. */
export type HeaderParams = {
  /**
   * Black when neither the props nor the route give one.
   */
  theme?: HeaderTheme;
  title?: string;
  subtitle?: string;
  isHeaderTitleCentered?: boolean;
  hasBorderBottom?: boolean;
};

export type HeaderProps = HeaderParams & {
  /** Given by the stack. */
  route: { params?: object };
  /**
   * Takes the place of the arrow, whatever `hasBackArrow` says.
   */
  headerLeft?: ReactElement;
  headerRight?: ReactElement;
  /**
   * When false and without `headerLeft`, the left slot has no width and the title starts at the
   * padding of the bar.
   */
  hasBackArrow?: boolean;
};

/**
 * Shared by the left slot and the title; the right slot repeats the vertical padding, so that all
 * three start at the same height.
 */
const SLOT = { height: '100%', paddingVertical: scaleUsingHeight(10) } as const;

export function Header({ route, headerLeft, headerRight, hasBackArrow = true, ...props }: HeaderProps) {
  const { t } = useTranslation();
  const insets = useSafeAreaInsets();
  // Nothing checks these at run time: a screen that has a parameter called `title` for its own use
  // sees it shown here.
  const params: HeaderParams = route.params ?? {};
  // With `||` an empty text counts as absent too: a `subtitle` of '' gives way to the one of the
  // route.
  const colors = COLORS[props.theme || params.theme || EnumHeaderTheme.black];
  const subtitle = props.subtitle || params.subtitle;
  // Either source can switch this on, and a prop of `false` doesn't undo a `true` from the route.
  // The same holds for the border.
  const isCentered = props.isHeaderTitleCentered || params.isHeaderTitleCentered;
  const hasBorder = props.hasBorderBottom || params.hasBorderBottom;

  // The arrow's margin of -10 cancels its padding of 10: the area to press grows while the icon
  // stays in line with the bar's padding. On the right, where the padding is 20, a gap of 10
  // remains before the title, all before scaling.
  return (
    <View
      style={[
        {
          flexDirection: 'row',
          alignItems: 'flex-start',
          justifyContent: 'space-between',
          width: '100%',
          height: HEADER_HEIGHT.large + insets.top,
          paddingTop: insets.top,
          paddingHorizontal: scaleUsingWidth(30),
          backgroundColor: colors.background,
        },
        hasBorder && { borderBottomWidth: 1, borderBottomColor: colorWithOpacity(THEME.white, 0.2) },
      ]}
    >
      <View style={SLOT}>
        {headerLeft ??
          (hasBackArrow && (
            <Buttons.Icon
              icon={<ArrowLeft size={22} color={colors.text} />}
              label={t('common.goBack')}
              onPress={goBackWithRef}
              style={{
                padding: scaleUsingWidth(10),
                paddingRight: scaleUsingWidth(20),
                margin: scaleUsingWidth(-10),
              }}
            />
          ))}
      </View>
      <View style={[SLOT, { flex: 1, alignItems: isCentered ? 'center' : 'flex-start' }]}>
        <Typography.Text
          text={props.title || params.title}
          family="MONTSERRAT_EXTRABOLD"
          weight="H4"
          color={colors.text}
        />
        {subtitle ? (
          <Typography.Text text={subtitle} family="MONTSERRAT_REGULAR" weight="H4" color={colors.text} />
        ) : null}
      </View>
      <View
        style={{
          alignItems: 'flex-end',
          paddingVertical: scaleUsingHeight(10),
          paddingLeft: scaleUsingWidth(20),
        }}
      >
        {headerRight}
      </View>
    </View>
  );
}
