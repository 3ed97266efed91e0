/*
 * Stands in for a balance and, on request, a date line under it.
 */
import { View, type ViewProps } from 'react-native';
import { scaleUsingWidth } from '@/core/brand/scaling';
import { Bone } from './Bone';

type SkeletonBalanceProps = ViewProps & { withDate?: boolean };

export function SkeletonBalance({ withDate = false, style, ...viewProps }: SkeletonBalanceProps) {
  // The caller's style comes last and can replace the padding. The view is no bone, so it keeps
  // its padding when isLoading is false.
  return (
    <View {...viewProps} style={[{ width: '100%', paddingVertical: scaleUsingWidth(28) }, style]}>
      <Bone width={scaleUsingWidth(140)} height={scaleUsingWidth(40)} />
      {withDate && (
        <Bone
          width={scaleUsingWidth(220)}
          height={scaleUsingWidth(25)}
          style={{ marginTop: scaleUsingWidth(8) }}
        />
      )}
    </View>
  );
}
