/*
 * Joins two separate answers to a finger: the touch itself turns the icon green for a while, and
 * the completed press copies the address and asks for an alert. The timer that ends the green
 * lives in a ref, shared by the touch and the clean-up on unmounting.
 */
import { useEffect, useRef, useState } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { EnumTypeAlert } from '@/core/alerts/alertSlice';
import { useCopyText } from '@/core/alerts/useCopyText';
import { scaleUsingHeight, scaleUsingWidth } from '@/core/brand/scaling';
import { THEME } from '@/core/brand/theme';
import { useTranslation } from '@/core/texts/I18n';
import { Text } from '@/design-system/components/typography/Text';
import { Copy } from '@/ui/icons/Copy';
import { TouchableScale } from './TouchableScale';

/**
 * In milliseconds, counted from the latest touch.
 */
const GREEN_DURATION = 2500;

type CopyMailProps = {
  mail: string;
  /** Second line of the alert that confirms the copy. */
  notificationBody?: string;
  style?: StyleProp<ViewStyle>;
  iconStyle?: StyleProp<ViewStyle>;
};

/** An e-mail address that a press copies. Its icon turns green under the finger already. */
export function CopyMail({ mail, notificationBody, style, iconStyle }: CopyMailProps) {
  const { t } = useTranslation();
  const copyText = useCopyText();
  const [isGreen, setIsGreen] = useState(false);
  // A ref, since a new timer needs no new drawing.
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  // Stops a pending timer from setting the state of a component that is gone.
  useEffect(() => () => clearTimeout(timer.current), []);

  const turnGreen = () => {
    // Without this, the timer of an earlier touch would end the green too soon. With touches at 0
    // and 2000 ms, the icon stays green until 4500, not 2500.
    clearTimeout(timer.current);
    setIsGreen(true);
    timer.current = setTimeout(() => setIsGreen(false), GREEN_DURATION);
  };
  // The green icon tells of the touch, not of a copy that succeeded; that message is left to the
  // alert.
  const copyMail = () =>
    copyText(mail, {
      type: EnumTypeAlert.Success,
      title: t('common.mailCopied'),
      message: notificationBody,
    });

  return (
    <TouchableScale
      onPressIn={turnGreen}
      onPress={copyMail}
      style={[
        {
          flexDirection: 'row',
          justifyContent: 'center',
          alignItems: 'center',
          paddingHorizontal: scaleUsingWidth(4),
          paddingVertical: scaleUsingHeight(11),
        },
        style,
      ]}
    >
      <Copy
        color={isGreen ? THEME.success.default : THEME.primary.default}
        style={[{ marginRight: scaleUsingWidth(8) }, iconStyle]}
      />
      <Text text={mail} family="MONTSERRAT_BOLD" weight="H5" />
    </TouchableScale>
  );
}
