/*
 * Draws list rows that end in an amount-sized bone.
 */
import { scaleUsingWidth } from '@/core/brand/scaling';
import { Bone } from './Bone';
import { SkeletonListItem } from './SkeletonListItem';

export function SkeletonTransaction({ number }: { number?: number }) {
  // An undefined number falls back to the default of 1 in SkeletonListItem.
  return (
    <SkeletonListItem number={number}>
      <Bone
        width={scaleUsingWidth(80)}
        height={scaleUsingWidth(30)}
        style={{ marginLeft: scaleUsingWidth(28) }}
      />
    </SkeletonListItem>
  );
}
