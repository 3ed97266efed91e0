import type { ReactElement } from 'react';
import {
  Image,
  type ImageSourcePropType,
  type ImageStyle,
  Pressable,
  type StyleProp,
  View,
} from 'react-native';
import { scaleUsingWidth } from '@/core/brand/scaling';
import { THEME } from '@/core/brand/theme';
import { Text } from '@/design-system/components/typography/Text';
import { RowDescription } from './RowDescription';
import { WhiteRoundedContainer } from './WhiteRoundedContainer';

const HEIGHT = scaleUsingWidth(116);
const LINE_HEIGHT = scaleUsingWidth(20);
const PICTURE = { width: scaleUsingWidth(78), height: HEIGHT };

export type ListItemButtonProps = {
  label?: string;
  desc?: string | ReactElement;
  onPress?: () => void;
  imageSrc?: ImageSourcePropType;
  /** Takes the place of the picture's own size. */
  imageStyle?: StyleProp<ImageStyle>;
  disabled?: boolean;
};

/** A large card that calls for an action. */
export function ListItemButton({
  label = '',
  desc,
  onPress,
  imageSrc,
  imageStyle = PICTURE,
  disabled = false,
}: ListItemButtonProps) {
  return (
    <WhiteRoundedContainer radius={16} shadowed>
      <Pressable
        role="button"
        disabled={disabled}
        onPress={onPress}
        style={{ flexDirection: 'row', alignItems: 'center', minHeight: HEIGHT }}
      >
        <View style={{ flex: 1, marginLeft: scaleUsingWidth(16), marginVertical: scaleUsingWidth(16) }}>
          <Text text={label} family="MUKTA_BOLD" weight="H4" style={{ lineHeight: LINE_HEIGHT }} />
          <RowDescription
            family="MUKTA_REGULAR"
            weight="H5"
            color={THEME.info[400]}
            style={{ marginTop: scaleUsingWidth(4), lineHeight: LINE_HEIGHT }}
          >
            {desc}
          </RowDescription>
        </View>
        {imageSrc && <Image source={imageSrc} style={imageStyle} />}
      </Pressable>
    </WhiteRoundedContainer>
  );
}
