import type { ReactElement } from 'react';
import { View } from 'react-native';
import Animated, { cubicBezier } from 'react-native-reanimated';
import { Text } from '@/design-system/components/typography/Text';
import { UpArrow } from '@/ui/icons/UpArrow';

const EASE = cubicBezier(0.42, 0, 1, 1);

type AccordeonButtonContentProps = { text: string | ReactElement; isOpen: boolean; disabled: boolean };

/** The title, and an arrow that turns over. */
export function AccordeonButtonContent({ text, isOpen, disabled }: AccordeonButtonContentProps) {
  return (
    <>
      <View style={{ flex: 1 }}>
        {typeof text === 'string' ? (
          <Text text={text} family="MONTSERRAT_SEMIBOLD" weight="H5" style={{ textTransform: 'uppercase' }} />
        ) : (
          text
        )}
      </View>
      {!disabled && (
        <Animated.View
          style={{
            transform: [{ rotate: isOpen ? '0deg' : '180deg' }],
            transitionProperty: 'transform',
            transitionDuration: 200,
            transitionTimingFunction: EASE,
          }}
        >
          <UpArrow />
        </Animated.View>
      )}
    </>
  );
}
