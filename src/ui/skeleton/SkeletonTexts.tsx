import { View } from 'react-native';
import { scaleUsingWidth } from '@/core/brand/scaling';
import { Bone } from './Bone';

type SkeletonTextsProps = {
  /** Of the title, in design units. */
  width: number;
  withDesc?: boolean;
};

/** The title of a row and the description under it. */
export function SkeletonTexts({ width, withDesc = true }: SkeletonTextsProps) {
  return (
    <View style={{ gap: scaleUsingWidth(6) }}>
      <Bone width={scaleUsingWidth(width)} height={scaleUsingWidth(20)} />
      {withDesc && <Bone width={scaleUsingWidth(50)} height={scaleUsingWidth(20)} />}
    </View>
  );
}
