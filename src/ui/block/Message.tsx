/*
 * Draws a tinted box with an optional icon, an optional title, a content and an optional cross.
 * The variant picks the colour, the background and the icon from one table, and that colour is
 * then shared by the icon, the texts and the cross. The box holds no state: closing it is left to
 * the caller.
 */
import type { ComponentType, ReactElement } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { scaleUsingWidth } from '@/core/brand/scaling';
import { THEME } from '@/core/brand/theme';
import { useTranslation } from '@/core/texts/I18n';
import { Buttons } from '@/design-system/components/buttons/Buttons';
import { Text } from '@/design-system/components/typography/Text';
import { TextOrElement } from '@/design-system/components/typography/TextOrElement';
import { Cross } from '@/ui/icons/Cross';
import { Erase } from '@/ui/icons/Erase';
import type { IconProps } from '@/ui/icons/IconSvg';
import { Information } from '@/ui/icons/Information';
import { Warning } from '@/ui/icons/Warning';

const { info, primary, warning, danger } = THEME;

type MessageLook = { color: string; background: string; icon: ComponentType<IconProps> };

/**
 * The satisfies clause checks each entry against MessageLook yet keeps the literal keys, from
 * which the variant prop gets its type. With a Record annotation instead, any string would pass as
 * a variant.
 */
export const MESSAGE_THEME = {
  default: { color: info[500], background: info[90], icon: Information },
  important: { color: primary.default, background: primary[90], icon: Information },
  warning: { color: warning.default, background: warning[90], icon: Warning },
  error: { color: danger.default, background: danger[90], icon: Erase },
} satisfies Record<string, MessageLook>;

export type MessageProps = {
  /**
   * An empty title counts as a missing one. The ternary below gives null for it, where && would
   * put the empty string itself into a View, and React Native wants text inside a Text.
   */
  title?: string;
  /** A text takes the colour of the variant, an element keeps its own. */
  content?: string | ReactElement;
  variant?: keyof typeof MESSAGE_THEME;
  /**
   * Says only whether an icon is drawn; which one it is follows from the variant.
   */
  withIcon?: boolean;
  /**
   * Decides alone whether the cross is drawn: an onClose without it is never called.
   */
  isCloseable?: boolean;
  /** Has to take the message away: it doesn't go by itself. */
  onClose?: () => void;
  style?: StyleProp<ViewStyle>;
};

/** A coloured note among the content of a screen. */
export function Message({
  title,
  content,
  variant = 'default',
  withIcon = false,
  isCloseable = false,
  onClose,
  style,
}: MessageProps) {
  const { t } = useTranslation();
  // The annotation types the icon as one component that takes IconProps, whichever entry of the
  // table is chosen.
  const { color, background, icon: Icon }: MessageLook = MESSAGE_THEME[variant];
  return (
    <View
      style={[
        {
          flexDirection: 'row',
          padding: scaleUsingWidth(8),
          borderRadius: scaleUsingWidth(8),
          backgroundColor: background,
        },
        style,
      ]}
    >
      {withIcon && <Icon size={24} color={color} style={{ marginRight: scaleUsingWidth(8) }} />}
      <View style={{ flex: 1 }}>
        {title ? (
          <Text
            text={title}
            family="MUKTA_BOLD"
            weight="H5"
            color={color}
            style={{ lineHeight: scaleUsingWidth(20) }}
          />
        ) : null}
        <TextOrElement
          text={content}
          family="MUKTA_REGULAR"
          weight="H5"
          color={color}
          style={{ lineHeight: scaleUsingWidth(18) }}
        />
      </View>
      {isCloseable && (
        <Buttons.Icon
          icon={<Cross color={color} />}
          label={t('common.close')}
          onPress={onClose}
          style={{ alignSelf: 'flex-start', marginLeft: scaleUsingWidth(8) }}
        />
      )}
    </View>
  );
}
