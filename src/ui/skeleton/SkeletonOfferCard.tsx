/*
 * Repeats a card-sized bone, each copy centred in a full-width view.
 */
import { View } from 'react-native';
import { scaleUsingWidth } from '@/core/brand/scaling';
import { Bone } from './Bone';
import { repeat } from './repeat';

type SkeletonOfferCardProps = {
  number?: number;
  /** In design units, both on the scale of the screen's width. */
  width?: number;
  /**
   * Independent of width: passing only a width keeps 244 here and so changes the card's
   * proportions.
   */
  height?: number;
};

export function SkeletonOfferCard({ number = 1, width = 343, height = 244 }: SkeletonOfferCardProps) {
  return repeat(
    number,
    <View style={{ width: '100%', alignItems: 'center' }}>
      <Bone width={scaleUsingWidth(width)} height={scaleUsingWidth(height)} radius={15} />
    </View>,
  );
}
