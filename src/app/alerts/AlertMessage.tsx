/*
 * Draws an alert from the store's state as a banner below the phone's top inset, above the
 * screens, and has the screen reader speak it. The alert's type chooses the icon, and its title
 * and message fill one or two lines of text. The banner doesn't decide itself when it goes:
 * useBannerSlide receives the alert and onClose, and gives back the style, the layout handler and
 * the function that the closing control calls.
 */
import { useEffect } from 'react';
import { Animated, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { type AlertState, EnumTypeAlert, type TypeAlert } from '@/core/alerts/alertSlice';
import { colorWithOpacity } from '@/core/brand/colorWithOpacity';
import { scaleUsingHeight, scaleUsingWidth } from '@/core/brand/scaling';
import { THEME } from '@/core/brand/theme';
import { useTranslation } from '@/core/texts/I18n';
import { Buttons } from '@/design-system/components/buttons/Buttons';
import { Typography } from '@/design-system/components/typography/Typography';
import { screenReader } from '@/platform/screen-reader';
import { ArrowRight } from '@/ui/icons/ArrowRight';
import { Cross } from '@/ui/icons/Cross';
import { Ok } from '@/ui/icons/Ok';
import { BackgroundIcon } from '@/ui/list/BackgroundIcon';
import { useBannerSlide } from './useBannerSlide';

/**
 * Partial, as a type of alert may have no entry here: its banner is then drawn without an icon,
 * and the text starts further left.
 */
const ICONS: Partial<Record<TypeAlert, Parameters<typeof BackgroundIcon>[0]>> = {
  [EnumTypeAlert.Error]: {
    icon: Cross,
    colorIcon: THEME.danger.default,
    backgroundColor: THEME.danger[90],
  },
  [EnumTypeAlert.Success]: {
    icon: Ok,
    colorIcon: THEME.success.default,
    backgroundColor: colorWithOpacity(THEME.success.default, 0.15),
  },
};

const LINE = { lineHeight: scaleUsingWidth(24) };

type AlertMessageProps = {
  alert: AlertState;
  onClose: () => void;
  /** Without its control, the banner closes by itself alone. */
  closable?: boolean;
  /** Otherwise the control is an arrow. */
  cross?: boolean;
};

/** The banner that tells what went wrong or well. */
export function AlertMessage({ alert, onClose, closable = true, cross = true }: AlertMessageProps) {
  const { t } = useTranslation();
  const insets = useSafeAreaInsets();
  // A press calls close, not onClose, so that closing goes through the hook. Its style stands last
  // in the list below and wins over the fixed values there.
  const { measure, close, style } = useBannerSlide(alert, onClose);
  const { title, message, type } = alert;
  const icon = ICONS[type];
  // Title "Failed" and message "Try again" are spoken as "Failed. Try again"; an absent or empty
  // one is dropped along with its separator. The effect depends on the two texts, so a new alert
  // object with the same words is not announced a second time.
  useEffect(() => screenReader.announce([title, message].filter(Boolean).join('. ')), [title, message]);

  // With a message, the title stands in bold above it. Without one, the title moves to the regular
  // line, so it is never shown twice.
  return (
    <Animated.View
      testID="AlertMessage"
      role="alert"
      onLayout={measure}
      style={[
        {
          position: 'absolute',
          top: insets.top,
          left: 0,
          right: 0,
          zIndex: 100,
          margin: scaleUsingWidth(10),
          paddingLeft: scaleUsingWidth(8),
          paddingRight: scaleUsingWidth(10),
          borderRadius: 8,
          backgroundColor: THEME.white,
          boxShadow: `0px 8px 16px ${colorWithOpacity(THEME.black, 0.11)}`,
        },
        style,
      ]}
    >
      <View
        style={{
          flexDirection: 'row',
          alignItems: 'flex-start',
          paddingTop: scaleUsingHeight(8),
          paddingBottom: scaleUsingHeight(6),
        }}
      >
        {icon && <BackgroundIcon {...icon} />}
        <View style={{ flex: 1, paddingHorizontal: scaleUsingWidth(8) }}>
          {message ? <Typography.Text text={title} family="MUKTA_BOLD" weight="H4" style={LINE} /> : null}
          <Typography.Text
            text={message || title}
            family="MUKTA_REGULAR"
            weight="H4"
            color={THEME.info[500]}
            style={LINE}
          />
        </View>
        {closable && (
          <Buttons.Icon
            icon={
              cross ? (
                <Cross color={THEME.info[800]} />
              ) : (
                <ArrowRight size={6} color={THEME.info[800]} style={{ marginRight: scaleUsingWidth(30) }} />
              )
            }
            label={t('common.close')}
            onPress={close}
          />
        )}
      </View>
    </Animated.View>
  );
}
