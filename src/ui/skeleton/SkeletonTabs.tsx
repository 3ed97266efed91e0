/*
 * Draws a line of tab-shaped bones over a bottom border, whose thickness comes from the real tabs.
 */
import { View } from 'react-native';
import { scaleUsingHeight, scaleUsingWidth } from '@/core/brand/scaling';
import { THEME } from '@/core/brand/theme';
import { TABS_BORDER_HEIGHT } from '@/ui/tabs/TabsIndicator';
import { Bone } from './Bone';
import { repeat } from './repeat';

/**
 * In design units. The keys are also the permitted values of size, so a new entry here extends the
 * prop.
 */
const BONES = { small: { width: 70, height: 16 }, large: { width: 100, height: 24 } };

type SkeletonTabsProps = { number?: number; size?: keyof typeof BONES };

export function SkeletonTabs({ number = 3, size = 'small' }: SkeletonTabsProps) {
  const { width, height } = BONES[size];
  // The border belongs to the view and stays when the bones are hidden.
  return (
    <View
      style={{
        flexDirection: 'row',
        alignSelf: 'stretch',
        borderBottomWidth: TABS_BORDER_HEIGHT,
        borderColor: THEME.info[100],
      }}
    >
      {repeat(
        number,
        <Bone
          width={scaleUsingWidth(width)}
          height={scaleUsingWidth(height)}
          style={{ marginRight: scaleUsingWidth(32), marginVertical: scaleUsingHeight(12.4) }}
        />,
      )}
    </View>
  );
}
