/*
 * Repeats a row with two lines of text and a square at the far end.
 */
import { scaleUsingWidth } from '@/core/brand/scaling';
import { Bone } from './Bone';
import { repeat } from './repeat';
import { SkeletonRow } from './SkeletonRow';
import { SkeletonTexts } from './SkeletonTexts';

export function SkeletonListItemMandate({ number = 1 }: { number?: number }) {
  // The automatic left margin takes up the free width and so pushes the square to the right.
  return repeat(
    number,
    <SkeletonRow>
      <SkeletonTexts width={170} />
      <Bone
        width={scaleUsingWidth(40)}
        height={scaleUsingWidth(40)}
        style={{ marginLeft: 'auto', marginRight: scaleUsingWidth(28) }}
      />
    </SkeletonRow>,
  );
}
