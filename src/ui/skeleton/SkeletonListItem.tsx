/*
 * Repeats a row of square, texts and whatever the caller puts at the end, the same in each copy.
 */
import type { ReactNode } from 'react';
import { scaleUsingWidth } from '@/core/brand/scaling';
import { Bone } from './Bone';
import { repeat } from './repeat';
import { SkeletonRow } from './SkeletonRow';
import { SkeletonTexts } from './SkeletonTexts';

type SkeletonListItemProps = {
  number?: number;
  /**
   * Left undefined it reaches SkeletonTexts, whose default of true applies, so only false removes
   * the second line.
   */
  withDesc?: boolean;
  /** What stands at the end of the row. */
  children?: ReactNode;
};

export function SkeletonListItem({ number = 1, withDesc, children }: SkeletonListItemProps) {
  return repeat(
    number,
    <SkeletonRow>
      <Bone
        width={scaleUsingWidth(40)}
        height={scaleUsingWidth(40)}
        style={{ marginRight: scaleUsingWidth(20) }}
      />
      <SkeletonTexts width={150} withDesc={withDesc} />
      {children}
    </SkeletonRow>,
  );
}
