/*
 * Stacks `ScaInfo` rows inside one border, with a thin line before each row but the first. The
 * rows give up their own border for it. Titles serve as keys, so they must differ within a list.
 */
import { Fragment } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { ScaInfo, type ScaInfoProps } from '@/business/sca/components/ScaInfo';
import { THEME } from '@/core/brand/theme';

/** Several facts about an operation, in one box. */
export function ScaInfoList({ infoList, style }: { infoList: ScaInfoProps[]; style?: StyleProp<ViewStyle> }) {
  return (
    <View
      style={[{ alignSelf: 'stretch', borderWidth: 1, borderRadius: 8, borderColor: THEME.info[100] }, style]}
    >
      {infoList.map((info, index) => (
        <Fragment key={info.title}>
          {index > 0 && (
            <View style={{ height: 1, marginHorizontal: 20, backgroundColor: THEME.info[100] }} />
          )}
          <ScaInfo {...info} style={{ borderWidth: 0 }} />
        </Fragment>
      ))}
    </View>
  );
}
