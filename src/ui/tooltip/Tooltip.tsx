import { type ReactElement, type ReactNode, useRef, useState } from 'react';
import { Animated, Platform, Pressable, StyleSheet, type View, type ViewStyle } from 'react-native';
import { useSafeAreaFrame } from 'react-native-safe-area-context';
import { Portal } from 'react-native-teleport';
import { useTranslation } from '@/core/texts/I18n';
import { HIT_SLOP } from '@/design-system/components/buttons/Icon';
import { useBackButtonToClose } from '@/ui/modals/useBackButtonToClose';
import { getTooltipStyle, type TooltipPlace } from './getTooltipStyle';

type TooltipProps = TooltipPlace & {
  /** What opens the box when it is pressed. */
  children: ReactNode;
  /** Its name for screen readers. */
  label: string;
  /** What stands in the box. */
  content: ReactElement;
};

/** Opens a box above all screens and modals, which the next press anywhere closes. */
export function Tooltip({ children, label, content, ...place }: TooltipProps) {
  const { t } = useTranslation();
  const screen = useSafeAreaFrame();
  const trigger = useRef<View>(null);
  const [boxStyle, setBoxStyle] = useState<ViewStyle>();
  const [opacity] = useState(() => new Animated.Value(0));

  const fade = (toValue: number, onEnd?: Animated.EndCallback) =>
    Animated.timing(opacity, { toValue, duration: 300, useNativeDriver: Platform.OS !== 'web' }).start(onEnd);

  function open() {
    // At each opening: the trigger may have scrolled. Its place in the window would be wrong on Android, which subtracts
    // the status bar, though the application begins beneath it.
    trigger.current?.measure((_x, _y, width, height, x, y) => {
      setBoxStyle(getTooltipStyle({ x, y, width, height }, screen, place));
      fade(1);
    });
  }
  const close = () => fade(0, ({ finished }) => finished && setBoxStyle(undefined));
  useBackButtonToClose(Boolean(boxStyle), close);

  return (
    <>
      <Pressable
        ref={trigger}
        role="button"
        aria-label={label}
        aria-expanded={Boolean(boxStyle)}
        hitSlop={HIT_SLOP}
        onPress={boxStyle ? close : open}
      >
        {children}
      </Pressable>
      {boxStyle && (
        <Portal hostName="root">
          <Animated.View style={[boxStyle, { opacity }]}>{content}</Animated.View>
          <Pressable
            role="button"
            aria-label={t('common.close')}
            onPress={close}
            style={[StyleSheet.absoluteFill, { pointerEvents: 'auto' }]}
          />
        </Portal>
      )}
    </>
  );
}
