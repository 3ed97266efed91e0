/*
 * Draws a pressable title above a box that opens and closes. A press starts the animation and
 * flips `isOpen`; the hook supplies the box's moving styles, while `isOpen` drives the arrow and
 * accessibility. The content reports its height through `onLayout`, which sets how far the box
 * opens.
 */
import { type ReactElement, type ReactNode, useState } from 'react';
import { Animated, type StyleProp, View, type ViewStyle } from 'react-native';
import { scaleUsingHeight } from '@/core/brand/scaling';
import { TouchableDim } from '@/design-system/components/buttons/TouchableDim';
import { AccordeonButtonContent } from './AccordeonButtonContent';
import { useAccordionAnimation } from './useAccordionAnimation';

const DURATION = 200;

type AccordeonProps = {
  title: string | ReactElement;
  children?: ReactNode;
  defaultOpened?: boolean;
  /**
   * Blocks the press and removes the arrow, but leaves the content as it stands: with
   * `defaultOpened` it stays open.
   */
  disabled?: boolean;
  /** Called when a press opens the section. */
  onOpen?: () => void;
  /** How high the content may be: counts until it has been measured. */
  approximativeMaxHeight?: number;
  style?: StyleProp<ViewStyle>;
};

/** A section whose title folds its content away. */
export function Accordeon({
  title,
  children,
  defaultOpened = false,
  disabled = false,
  onOpen,
  approximativeMaxHeight,
  style,
}: AccordeonProps) {
  // Starts from the same `defaultOpened` as the animation, and both must change together in
  // `toggle`. A later change of the prop has no effect.
  const [isOpen, setIsOpen] = useState(defaultOpened);
  const { openAccordion, closeAccordion, maxHeight, opacity, overflow, onLayout } = useAccordionAnimation({
    defaultOpened,
    approximativeMaxHeight,
    duration: DURATION,
  });

  function toggle() {
    if (isOpen) {
      closeAccordion();
    } else {
      openAccordion();
      // Runs as the opening starts, not when the animation ends, and not for a section that is
      // open from the outset.
      onOpen?.();
    }
    setIsOpen(!isOpen);
  }

  // The children stay mounted while closed, so their height can be measured beforehand. Hiding
  // them from screen readers and touches follows `isOpen` at once, without waiting for the 200 ms
  // of folding.
  return (
    <View style={style}>
      <TouchableDim
        aria-expanded={isOpen}
        disabled={disabled}
        onPress={toggle}
        style={{
          flexDirection: 'row',
          alignItems: 'center',
          justifyContent: 'space-between',
          alignSelf: 'stretch',
          paddingTop: scaleUsingHeight(16),
        }}
      >
        <AccordeonButtonContent text={title} isOpen={isOpen} disabled={disabled} />
      </TouchableDim>
      <Animated.View
        aria-hidden={!isOpen}
        style={{ maxHeight, opacity, overflow, pointerEvents: isOpen ? 'auto' : 'none' }}
      >
        <View onLayout={onLayout}>{children}</View>
      </Animated.View>
    </View>
  );
}
