import type { ComponentType, ReactNode } from 'react';
import { Fragment } from 'react';
import { View, type ViewStyle } from 'react-native';
import Animated, { type CSSAnimationProperties } from 'react-native-reanimated';
import { scaleUsingWidth } from '@/core/brand/scaling';
import { MESSAGE_THEME, Message, type MessageProps } from '@/ui/block/Message';

const POINTER_SIZE = scaleUsingWidth(16);

const RAISED: ViewStyle = { zIndex: 50, elevation: 100 };
/** Leaves the element where it would stand without the boxes around it. */
const ABSENT: ViewStyle = { display: 'contents' };

export type MessageTooltipProps = MessageProps & {
  /** What the message points at. */
  children: ReactNode;
  placement: 'top' | 'bottom';
  /** Between the element and the pointer. */
  offset?: number;
  isVisible?: boolean;
  /** Of the pointer and the message together. */
  animation?: CSSAnimationProperties;
  /** Gets the pointer and the message as its children. */
  tooltipWrapper?: ComponentType<{ children: ReactNode }>;
};

/** A message with a pointer, attached to an element and lying over what surrounds it. */
export function MessageTooltip({
  children,
  placement,
  offset = scaleUsingWidth(4),
  isVisible = true,
  animation,
  tooltipWrapper: Wrapper = Fragment,
  ...messageProps
}: MessageTooltipProps) {
  const gap = POINTER_SIZE / 2 + offset;
  return (
    <View style={isVisible ? RAISED : ABSENT}>
      {children}
      {isVisible && (
        <Animated.View
          style={[
            { position: 'absolute', left: 0, width: '100%' },
            placement === 'bottom' ? { top: '100%', marginTop: gap } : { bottom: '100%', marginBottom: gap },
            animation,
          ]}
        >
          <Wrapper>
            <View
              style={{
                position: 'absolute',
                left: '50%',
                marginLeft: -POINTER_SIZE / 2,
                [placement === 'bottom' ? 'top' : 'bottom']: -POINTER_SIZE / 4,
                width: POINTER_SIZE,
                height: POINTER_SIZE,
                borderRadius: 2,
                transform: [{ rotate: '45deg' }],
                backgroundColor: MESSAGE_THEME.important.background,
              }}
            />
            <Message variant="important" {...messageProps} />
          </Wrapper>
        </Animated.View>
      )}
    </View>
  );
}
