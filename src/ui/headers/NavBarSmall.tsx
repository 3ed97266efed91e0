import type { ReactElement } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { useSelector } from 'react-redux';
import { colorWithOpacity } from '@/core/brand/colorWithOpacity';
import { scaleUsingWidth } from '@/core/brand/scaling';
import { THEME } from '@/core/brand/theme';
import { HEADER_HEIGHT } from '@/core/navigation/headerHeight';
import { selectScrollOffset } from '@/core/scroll/scrollSlice';
import { TextOrElement } from '@/design-system/components/typography/TextOrElement';
import { SafeAreaContainer } from '@/ui/containers/SafeAreaContainer';
import { NavBarIcon, type NavBarIconProps } from './NavBarIcon';

export const TAB_SCREEN_BACKGROUND_COLOR = THEME.white;

type NavBarSmallProps = {
  title?: string | ReactElement;
  icons?: NavBarIconProps[];
  /** Gives the shadow its grey. */
  withShadow?: boolean;
  /** For a page that doesn't report its offset: the header takes no part in the scrolling of other tabs. */
  flat?: boolean;
  style?: StyleProp<ViewStyle>;
};

/** How far the page must have moved for the full shadow. */
const RAMP = 50;

const NO_SHADOW = () => 0;

/** Not the offset itself: past the ramp the header needs no more drawing. */
const selectShadowOpacity = (state: Parameters<typeof selectScrollOffset>[0]) => {
  const { y } = selectScrollOffset(state).contentOffset;
  return 0.2 * Math.min(Math.max(y, 0) / RAMP, 1);
};

/** Header of the tab screens. Its shadow grows while the page under it scrolls. */
export function NavBarSmall({
  title,
  icons = [],
  withShadow = false,
  flat = false,
  style,
}: NavBarSmallProps) {
  const opacity = useSelector(flat ? NO_SHADOW : selectShadowOpacity);
  const shadow = colorWithOpacity(withShadow ? THEME.info[500] : THEME.black, opacity);
  return (
    <SafeAreaContainer
      noPaddingBottom
      style={[{ backgroundColor: TAB_SCREEN_BACKGROUND_COLOR, boxShadow: `0px 1px 1.41px ${shadow}` }, style]}
    >
      <View
        style={{
          flexDirection: 'row',
          alignItems: 'center',
          justifyContent: 'space-between',
          height: HEADER_HEIGHT.large,
        }}
      >
        <View style={{ flexShrink: 1, paddingLeft: scaleUsingWidth(20) }}>
          <TextOrElement text={title} role="heading" family="MONTSERRAT_BOLD" weight="H3" />
        </View>
        <View style={{ flexDirection: 'row', paddingRight: scaleUsingWidth(10) }}>
          {icons.map((icon) => (
            <NavBarIcon key={icon.label} {...icon} />
          ))}
        </View>
      </View>
    </SafeAreaContainer>
  );
}
