/*
 * Draws a shadowed white card that acts as one button, with a title and a description at the left
 * and an optional picture at the right. All of the content sits within the `Pressable`, so a press
 * on the picture counts as well.
 */
import type { ComponentType, ReactElement } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { Pressable, View } from 'react-native';
import { scaleUsingWidth } from '@/core/brand/scaling';
import { THEME } from '@/core/brand/theme';
import { Text } from '@/design-system/components/typography/Text';
import { TextOrElement } from '@/design-system/components/typography/TextOrElement';
import type { IconProps } from '@/ui/icons/IconSvg';
import { WhiteRoundedContainer } from './WhiteRoundedContainer';

/**
 * Used as a least height, so a long description makes the card grow instead of being cut. It
 * scales with the width, as the margins of the text do.
 */
const HEIGHT = scaleUsingWidth(116);
/**
 * One value for title and description, so their lines are spaced evenly although their sizes
 * differ.
 */
const LINE_HEIGHT = scaleUsingWidth(20);
/** Of the frame at the right edge, which is as high as the card. */
const PICTURE_WIDTH = 78;

export type ListItemButtonProps = {
  label?: string;
  desc?: string | ReactElement;
  onPress?: () => void;
  /** A drawn picture. */
  imageSrc?: ComponentType<IconProps>;
  /**
   * Goes to the picture itself, not to a box around it.
   */
  imageStyle?: StyleProp<ViewStyle>;
  /**
   * Stops the press; no colour or opacity set here depends on it.
   */
  disabled?: boolean;
};

/** A large card that calls for an action. */
export function ListItemButton({
  label = '',
  desc,
  onPress,
  imageSrc: Picture,
  imageStyle,
  disabled = false,
}: ListItemButtonProps) {
  return (
    <WhiteRoundedContainer radius={16} shadowed containerStyle={{ alignSelf: 'stretch' }}>
      <Pressable
        role="button"
        disabled={disabled}
        onPress={onPress}
        style={{ flexDirection: 'row', alignItems: 'center', minHeight: HEIGHT }}
      >
        <View style={{ flex: 1, marginLeft: scaleUsingWidth(16), marginVertical: scaleUsingWidth(16) }}>
          <Text text={label} family="MUKTA_BOLD" weight="H4" style={{ lineHeight: LINE_HEIGHT }} />
          <TextOrElement
            text={desc}
            family="MUKTA_REGULAR"
            weight="H5"
            color={THEME.info[400]}
            style={{ marginTop: scaleUsingWidth(4), lineHeight: LINE_HEIGHT }}
          />
        </View>
        {Picture && <Picture size={PICTURE_WIDTH} style={imageStyle} />}
      </Pressable>
    </WhiteRoundedContainer>
  );
}
