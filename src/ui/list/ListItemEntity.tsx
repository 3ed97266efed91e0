/*
 * Draws a pressable row with a round badge, a title, a description and an arrow at the right. The
 * badge prefers the logo and falls back to the initials; with neither, it's left out and the text
 * moves towards the left edge. The press state and `disabled` go into `useListItemTheme`, which
 * gives the text colours, while the fading of the badge and the pressed background are set here.
 */
import { type ReactElement, useState } from 'react';
import { type ImageSourcePropType, Pressable, type StyleProp, View, type ViewStyle } from 'react-native';
import { THEME } from '@/core/brand/theme';
import { LogoBadge } from '@/design-system/components/badges/LogoBadge';
import { Text } from '@/design-system/components/typography/Text';
import { TextOrElement } from '@/design-system/components/typography/TextOrElement';
import { RightArrow } from '@/ui/icons/RightArrow';
import type { EnumListItemVariant } from '@/ui/list/EnumListItemVariant';
import { InitialsBadge } from './InitialsBadge';
import { useListItemTheme } from './useListItemTheme';

export type ListItemEntityProps = {
  /**
   * When empty, no title is drawn and the description stands alone.
   */
  label?: string;
  desc?: string | ReactElement;
  /**
   * The arrow and the button role don't depend on it.
   */
  onPress?: () => void;
  /**
   * Comes last in the style array, so a background given here also covers the one of the pressed
   * state.
   */
  style?: StyleProp<ViewStyle>;
  /** The logo: a web address or a picture of the application. */
  image?: string | ImageSourcePropType;
  /** Shown when there is no logo. */
  initial?: string;
  /**
   * Stops presses and fades the badge to half its opacity; the texts change only through the
   * theme.
   */
  disabled?: boolean;
  variant?: EnumListItemVariant;
};

/** The row of a company, a bank or a town, with its logo or initials. */
export function ListItemEntity({
  label = '',
  desc,
  onPress,
  style,
  image,
  initial,
  disabled = false,
  variant,
}: ListItemEntityProps) {
  const [pressed, setPressed] = useState(false);
  // Only the colours are taken from the theme. Font and size are set below, because the title goes
  // from H4 to H5 once a description stands under it.
  const { title, subtitle } = useListItemTheme({ variant, disabled, pressed });
  // An empty string counts as missing. With a badge the text starts at 24 + 36 + 16 = 76, which
  // the badge's margins and width make up, so the text has no left margin of its own; without one
  // it starts at 22.
  const hasBadge = Boolean(image || initial);

  return (
    <Pressable
      role="button"
      disabled={disabled}
      onPress={onPress}
      onPressIn={() => setPressed(true)}
      onPressOut={() => setPressed(false)}
      style={[
        {
          alignSelf: 'stretch',
          flexDirection: 'row',
          alignItems: 'center',
          minHeight: desc ? 75 : 60,
        },
        pressed && { backgroundColor: THEME.info[90] },
        style,
      ]}
    >
      {hasBadge && (
        <View
          style={{
            width: 36,
            height: 36,
            borderRadius: 18,
            marginLeft: 24,
            marginRight: 16,
            alignItems: 'center',
            justifyContent: 'center',
            opacity: disabled ? 0.5 : 1,
          }}
        >
          {image ? <LogoBadge providerUri={image} /> : <InitialsBadge text={initial ?? ''} />}
        </View>
      )}
      <View style={{ flex: 1, marginLeft: hasBadge ? 0 : 22, marginVertical: 15 }}>
        {label ? (
          <Text
            text={label}
            family="MONTSERRAT_BOLD"
            weight={desc ? 'H5' : 'H4'}
            color={title.color}
            style={{ marginBottom: desc ? 3 : 0 }}
          />
        ) : null}
        <TextOrElement text={desc} family="MUKTA_LIGHT" weight="H6" color={subtitle.color} />
      </View>
      <View
        style={{
          width: 31,
          height: 31,
          marginHorizontal: 11,
          alignItems: 'center',
          justifyContent: 'center',
        }}
      >
        <RightArrow size={24} color={subtitle.color} />
      </View>
    </Pressable>
  );
}
