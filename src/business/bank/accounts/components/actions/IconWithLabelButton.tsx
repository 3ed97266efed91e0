/*
 * Draws a pressable column: an icon in a white rounded frame and its caption centred beneath.
 * Frame and caption both sit inside the `TouchableScale`, so a press on either runs `onPress`. The
 * icon arrives as a component and not as an element, so its colour is set here and callers can't
 * give it another one.
 */
import type { ComponentType } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { colorWithOpacity } from '@/core/brand/colorWithOpacity';
import { scaleUsingHeight, scaleUsingWidth } from '@/core/brand/scaling';
import { THEME } from '@/core/brand/theme';
import { TouchableScale } from '@/design-system/components/buttons/TouchableScale';
import { Typography } from '@/design-system/components/typography/Typography';
import type { IconProps } from '@/ui/icons/IconSvg';
import { WhiteRoundedContainer } from '@/ui/list/WhiteRoundedContainer';

/**
 * Built once outside the component, so each render hands the container the same object. The shadow
 * reuses the border's colour at 0.3 opacity; change the two together.
 */
const FRAME: ViewStyle = {
  borderWidth: 1,
  borderColor: THEME.info[100],
  backgroundColor: THEME.white,
  boxShadow: `0px 10px 16px ${colorWithOpacity(THEME.info[100], 0.3)}`,
};

type IconWithLabelButtonProps = {
  icon: ComponentType<IconProps>;
  label: string;
  onPress: () => void;
  /**
   * Applied after the centring of the column, so an `alignItems` given here wins over it.
   */
  style?: StyleProp<ViewStyle>;
};

export function IconWithLabelButton({ icon: Icon, label, onPress, style }: IconWithLabelButtonProps) {
  return (
    <TouchableScale onPress={onPress} style={[{ alignItems: 'center' }, style]}>
      <WhiteRoundedContainer
        radius={16}
        shadowed
        shadowStyle={FRAME}
        withDefaultPadding={false}
        containerStyle={{ marginHorizontal: scaleUsingWidth(15), marginTop: scaleUsingHeight(7) }}
        style={{ padding: scaleUsingWidth(12) }}
      >
        <Icon color={THEME.primary.default} />
      </WhiteRoundedContainer>
      <Typography.Text
        text={label}
        family="MUKTA_REGULAR"
        weight="H5"
        centered
        style={{ marginTop: scaleUsingHeight(5) }}
      />
    </TouchableScale>
  );
}
