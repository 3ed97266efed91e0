/*
 * Lays out the inside of an accordion's title button: the title, and an arrow whose rotation
 * follows `isOpen` unless the section is disabled.
 */
import type { ReactElement } from 'react';
import { View } from 'react-native';
import Animated, { cubicBezier } from 'react-native-reanimated';
import { TextOrElement } from '@/design-system/components/typography/TextOrElement';
import { UpArrow } from '@/ui/icons/UpArrow';

/**
 * Starts slowly and gains speed. Built once here, it is shared by all titles and renders.
 */
const EASE = cubicBezier(0.42, 0, 1, 1);

type AccordeonButtonContentProps = { text: string | ReactElement; isOpen: boolean; disabled: boolean };

/** The title, and an arrow that turns over. */
export function AccordeonButtonContent({ text, isOpen, disabled }: AccordeonButtonContentProps) {
  // The fragment makes both parts direct children of the caller's box, which has to be a row:
  // `flex: 1` then gives the title what the arrow leaves. The arrow points up when open and is
  // turned by 180° when closed.
  return (
    <>
      <View style={{ flex: 1 }}>
        <TextOrElement
          text={text}
          family="MONTSERRAT_SEMIBOLD"
          weight="H5"
          style={{ textTransform: 'uppercase' }}
        />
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
