/*
 * Draws one service as a pressable card with a picture, a title and a shortened description. The
 * card keeps no state: the pressed look comes from the style function of `Pressable`, and the
 * press itself goes to the item's own handler.
 */
import { memo } from 'react';
import { type LayoutChangeEvent, Pressable, View } from 'react-native';
import type { ServiceCardItem } from '@/business/services/servicesTypes';
import { scaleUsingHeight, scaleUsingWidth } from '@/core/brand/scaling';
import { THEME } from '@/core/brand/theme';
import { truncate } from '@/core/format/truncate';
import { Typography } from '@/design-system/components/typography/Typography';
import { CARD_SHADOW } from '@/ui/list/WhiteRoundedContainer';

/**
 * Limits what `truncate` leaves of the description, to keep the cards of similar height. The card
 * has only a minimum height, so a longer text makes it grow.
 */
const DESCRIPTION_LENGTH = 65;

/**
 * `memo` compares both props by identity. A caller that builds a new item or a new `onLayout` on
 * each render makes the card draw again.
 */
type ServiceCardProps = { item: ServiceCardItem; onLayout: (event: LayoutChangeEvent) => void };

/** Drawn once, whatever happens to the list around it. */
export const ServiceCard = memo(function ServiceCard({ item, onLayout }: ServiceCardProps) {
  // `image` gets a capital letter because JSX takes a lower-case tag for a native element. It may
  // be missing; its column keeps its width then, so the texts of all cards line up. An empty
  // `title` gives way to `label`, just as a missing one does.
  const { title, label, desc, image: Image, onPress } = item;
  // The outer view is the one measured, so its vertical padding, which makes the space between
  // cards, counts in the reported height.
  return (
    <View
      onLayout={onLayout}
      style={{ paddingHorizontal: scaleUsingWidth(16), paddingVertical: scaleUsingHeight(4) }}
    >
      <Pressable
        role="button"
        onPress={onPress}
        style={({ pressed }) => ({
          flexDirection: 'row',
          alignItems: 'center',
          minHeight: scaleUsingHeight(110),
          paddingVertical: scaleUsingHeight(8),
          borderWidth: 1,
          borderRadius: 16,
          borderColor: pressed ? THEME.primary.default : THEME.info[100],
          backgroundColor: pressed ? THEME.info[90] : THEME.white,
          boxShadow: CARD_SHADOW,
        })}
      >
        <View style={{ width: scaleUsingWidth(70), marginHorizontal: scaleUsingWidth(20) }}>
          {Image && <Image size={70} />}
        </View>
        <View style={{ flex: 1, gap: scaleUsingHeight(8), paddingRight: scaleUsingWidth(12) }}>
          <Typography.Text text={title || label} family="MONTSERRAT_BOLD" weight="H5" />
          <Typography.Text
            text={truncate(desc, DESCRIPTION_LENGTH)}
            family="MUKTA_REGULAR"
            weight="H4"
            color={THEME.info[500]}
            style={{ lineHeight: scaleUsingWidth(22) }}
          />
        </View>
      </Pressable>
    </View>
  );
});
