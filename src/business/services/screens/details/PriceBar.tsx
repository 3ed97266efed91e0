/*
 * Draws the price, its details and the action button in a bar laid over the bottom of its parent.
 * The parent decides through `isShown` when it slides in or out, and learns its height through
 * `onLayout`. The bar stays mounted while hidden, so its height can be measured before it first
 * appears.
 */
import type { LayoutChangeEvent } from 'react-native';
import { View } from 'react-native';
import Animated from 'react-native-reanimated';
import type { OfferDetailsParams } from '@/business/services/servicesTypes';
import { THEME } from '@/core/brand/theme';
import { Buttons } from '@/design-system/components/buttons/Buttons';
import { Typography } from '@/design-system/components/typography/Typography';

type PriceBarProps = {
  offer: OfferDetailsParams;
  /**
   * Only moves the bar: the shift is a percentage of the bar's own height, so 100% hides it
   * whatever its texts measure. As it is still mounted then, it is also taken from screen readers
   * and from the tab order.
   */
  isShown: boolean;
  onLayout: (event: LayoutChangeEvent) => void;
};

/** Slides up over the foot of the card, which cuts it off while it is hidden. */
export function PriceBar({ offer, isShown, onLayout }: PriceBarProps) {
  const { price, priceDetails, ctaText = '', ctaAction } = offer;
  return (
    <Animated.View
      onLayout={onLayout}
      aria-hidden={!isShown}
      style={{
        position: 'absolute',
        bottom: 0,
        left: 0,
        right: 0,
        flexDirection: 'row',
        alignItems: 'center',
        justifyContent: 'space-between',
        gap: 16,
        padding: 16,
        borderTopWidth: 1,
        borderColor: THEME.info[100],
        backgroundColor: THEME.white,
        transform: [{ translateY: isShown ? '0%' : '100%' }],
        transitionProperty: 'transform',
        transitionDuration: 300,
        transitionTimingFunction: 'ease',
      }}
    >
      <View style={{ flexShrink: 1 }}>
        <Typography.Text text={price} family="MUKTA_BOLD" weight="H4" />
        <Typography.Text text={priceDetails} family="MUKTA_REGULAR" weight="H6" color={THEME.info[500]} />
      </View>
      <Buttons.Primary
        label={ctaText}
        smallPadding
        withoutSpacing
        noMargin
        tabIndex={isShown ? 0 : -1}
        onPress={ctaAction}
      />
    </Animated.View>
  );
}
