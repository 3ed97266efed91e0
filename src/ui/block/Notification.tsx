/*
 * Draws a themed card with a label and, around it, an icon or an illustration, a second line or up
 * to two buttons, and a closing cross. The theme name picks the colours, and the other props
 * decide which parts exist. The frame can be pressed only when there is a handler, and it gives up
 * its button role once it holds buttons of its own. Pressing it drives an animated style on the
 * outer view, so the whole card moves, not just the frame.
 */
import type { ComponentType } from 'react';
import { Animated, Pressable, type StyleProp, View, type ViewStyle } from 'react-native';
import { scaleUsingWidth } from '@/core/brand/scaling';
import { THEME } from '@/core/brand/theme';
import { useTranslation } from '@/core/texts/I18n';
import { Buttons } from '@/design-system/components/buttons/Buttons';
import { TouchableScale } from '@/design-system/components/buttons/TouchableScale';
import { useButtonScaleAnimation } from '@/design-system/components/buttons/useButtonScaleAnimation';
import { Text } from '@/design-system/components/typography/Text';
import { ArrowRight } from '@/ui/icons/ArrowRight';
import { Cross } from '@/ui/icons/Cross';
import type { IconProps } from '@/ui/icons/IconSvg';
import { NOTIFICATION_THEME, type NotificationLook } from './notificationTheme';

export type NotificationProps = {
  theme: keyof typeof NOTIFICATION_THEME;
  /** What is drawn beside the texts. */
  variant?: 'icon' | 'illustration' | 'none';
  /**
   * Drawn only while variant is 'icon'. As variant defaults to 'none', an icon handed over alone
   * changes nothing; the illustration follows the same rule with its own variant.
   */
  icon?: ComponentType<IconProps>;
  /** Stands in the lower right corner at its own size. */
  illustration?: ComponentType<IconProps>;
  /**
   * The one text that is always drawn.
   */
  label: string;
  /** With it, the buttons are left out. */
  subText?: string;
  /**
   * Has an effect only together with subText, because the arrow stands on that line.
   */
  withArrow?: boolean;
  /** Without it the second line is grey in every theme. */
  hasSubTextActiveColor?: boolean;
  /**
   * Either button text is enough to bring the row of buttons, while a handler without its text
   * draws nothing.
   */
  tertiaryButtonText?: string;
  onTertiaryPress?: () => void;
  primaryButtonText?: string;
  onPrimaryPress?: () => void;
  /**
   * Also keeps a margin free to the right of the label, as the cross lies over that corner and
   * would otherwise cover the end of a long first line.
   */
  isCloseable?: boolean;
  /** Has to take the card away: it doesn't go by itself. */
  onClose?: () => void;
  /**
   * Turns the frame from a plain View into a Pressable. Without it the card has no role and no
   * animation.
   */
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
};

/** A card that tells the user something and leads somewhere when it is pressed. */
export function Notification({
  theme,
  variant = 'none',
  icon: Icon,
  illustration: Illustration,
  label,
  subText,
  withArrow = false,
  hasSubTextActiveColor = true,
  tertiaryButtonText,
  onTertiaryPress,
  primaryButtonText,
  onPrimaryPress,
  isCloseable = false,
  onClose,
  onPress,
  style,
}: NotificationProps) {
  const { t } = useTranslation();
  // The style goes on the outer view while the two callbacks go on the frame inside it, so the
  // border and the cross move along with a press on the frame.
  const { animatedStyle, animIn, animOut } = useButtonScaleAnimation();
  // The annotation is needed because only the warning theme has buttonsColor: read from the bare
  // union of the entries, that property would be a type error.
  const look: NotificationLook = NOTIFICATION_THEME[theme];
  // Shared by the second line and its arrow, so that the two keep one colour.
  const subTextColor = hasSubTextActiveColor ? look.subtextColor : THEME.info[600];
  // Used twice: it brings the row of buttons, and it takes role and accessible away from the
  // frame. An accessible frame would be one single element to a screen reader, which then couldn't
  // reach the buttons inside. A subText "Read more" with a primary text "OK" gives false, so the
  // "OK" isn't drawn; an empty subText counts as none and gives true.
  const hasButtons = !subText && Boolean(tertiaryButtonText || primaryButtonText);
  // Not one that is disabled: in a browser its buttons would be so too.
  const Frame = onPress ? Pressable : View;

  // The caller's style comes last and wins where it sets the same property as the theme or the
  // animation. The cross follows the frame, so it lies on top and takes the presses on its own
  // area. The illustration's negative margins equal the frame's padding, 16 scaled units, which
  // brings it flush with the inner corner.
  return (
    <Animated.View
      style={[
        {
          width: '100%',
          borderWidth: 1,
          borderRadius: 16,
          borderColor: look.borderColor,
          backgroundColor: look.backgroundColor,
        },
        animatedStyle,
        style,
      ]}
    >
      {/* The cross stays outside, and with other buttons inside this is none: one in another can't be reached. */}
      <Frame
        role={onPress && !hasButtons ? 'button' : undefined}
        accessible={!hasButtons}
        {...(onPress && { onPress, onPressIn: animIn, onPressOut: animOut })}
        style={{ flexDirection: 'row', padding: scaleUsingWidth(16) }}
      >
        {variant === 'icon' && Icon && (
          <View
            style={{
              alignSelf: 'flex-start',
              marginRight: scaleUsingWidth(16),
              padding: scaleUsingWidth(4),
              borderRadius: 8,
              backgroundColor: look.iconBackgroundColor,
            }}
          >
            <Icon color={THEME.white} />
          </View>
        )}
        <View style={{ flex: 1 }}>
          <Text
            text={label}
            family="MUKTA_BOLD"
            weight="H4"
            style={{ lineHeight: scaleUsingWidth(22), marginRight: isCloseable ? scaleUsingWidth(16) : 0 }}
          />
          {subText ? (
            <View
              style={{
                flexDirection: 'row',
                alignItems: 'center',
                marginVertical: scaleUsingWidth(4),
                marginRight: scaleUsingWidth(2),
              }}
            >
              <Text
                text={subText}
                family="MUKTA_REGULAR"
                weight="H4"
                color={subTextColor}
                style={{ flexShrink: 1, marginRight: scaleUsingWidth(8), lineHeight: scaleUsingWidth(22) }}
              />
              {withArrow && <ArrowRight color={subTextColor} />}
            </View>
          ) : null}
          {hasButtons && (
            <View
              style={{
                flexDirection: 'row',
                alignItems: 'center',
                justifyContent: 'flex-end',
                gap: scaleUsingWidth(24),
                marginTop: scaleUsingWidth(16),
              }}
            >
              {tertiaryButtonText ? (
                <Buttons.Ternary
                  label={tertiaryButtonText}
                  color={look.buttonsColor}
                  withoutSpacing
                  onPress={onTertiaryPress}
                />
              ) : null}
              {primaryButtonText ? (
                <Buttons.Primary
                  label={primaryButtonText}
                  color={look.buttonsColor}
                  withoutSpacing
                  noMargin
                  onPress={onPrimaryPress}
                />
              ) : null}
            </View>
          )}
        </View>
        {variant === 'illustration' && Illustration && (
          <Illustration
            style={{
              alignSelf: 'flex-end',
              marginRight: -scaleUsingWidth(16),
              marginBottom: -scaleUsingWidth(16),
            }}
          />
        )}
      </Frame>
      {isCloseable && (
        <TouchableScale
          aria-label={t('common.close')}
          onPress={onClose}
          // Padded: a press just beside it would open the card.
          style={{
            position: 'absolute',
            top: 0,
            right: 0,
            padding: scaleUsingWidth(8),
            paddingLeft: scaleUsingWidth(12),
          }}
        >
          <Cross color={look.closeButtonColor} />
        </TouchableScale>
      )}
    </Animated.View>
  );
}
