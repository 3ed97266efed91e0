/*
 * Lays out a picture, an optional title, a text and the caller's children in one centred column.
 * It holds no state and translates nothing, so callers pass texts that are ready to show.
 */
import type { ComponentType, ReactNode } from 'react';
import { View } from 'react-native';
import { scaleUsingHeight, scaleUsingWidth } from '@/core/brand/scaling';
import { THEME } from '@/core/brand/theme';
import { Typography } from '@/design-system/components/typography/Typography';
import type { IconProps } from '@/ui/icons/IconSvg';

type HomePanelProps = {
  /**
   * Passed as a component and not as an element, since the panel itself sets the size.
   */
  picture: ComponentType<IconProps>;
  /**
   * When left out or empty, no heading is drawn.
   */
  title?: string;
  text: string;
  /** The button. */
  children: ReactNode;
};

/** What stands in the place of a list that has nothing to show. */
export const HomePanel = ({ picture: Picture, title, text, children }: HomePanelProps) => (
  <View
    style={{
      alignItems: 'center',
      gap: scaleUsingHeight(16),
      paddingHorizontal: scaleUsingWidth(24),
      paddingTop: scaleUsingHeight(20),
    }}
  >
    <Picture size={200} />
    {title ? (
      <Typography.Text text={title} role="heading" family="MONTSERRAT_BOLD" weight="H4" centered />
    ) : null}
    <Typography.Text text={text} family="MUKTA_REGULAR" weight="H4" color={THEME.info[500]} centered />
    {children}
  </View>
);
