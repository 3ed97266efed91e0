import { useContext, useEffect } from 'react';
import Animated, { cubicBezier } from 'react-native-reanimated';
import { scaleUsingHeight, scaleUsingWidth } from '@/core/brand/scaling';
import { Text } from '@/design-system/components/typography/Text';
import { FieldContext } from './FieldContext';
import { type FieldStatus, useFieldContext } from './useFieldContext';

const RESTING = [{ translateY: scaleUsingHeight(15) }, { scale: 1 }];
const FLOATING = [{ translateY: scaleUsingWidth(1) }, { scale: scaleUsingWidth(0.75) }];
const EASING = cubicBezier(0.09, 0.69, 0.49, 0.94);

type FieldLabelProps = FieldStatus & {
  children?: string | number;
  editable?: boolean;
  value?: string | number | null;
  /** Whether the input has an icon at its left. */
  withIcon?: boolean;
};

/** Lies in the empty input like a placeholder, and makes room above the text as soon as there is some. */
export function FieldLabel({
  children: label,
  error,
  touched,
  editable = true,
  value,
  withIcon = false,
}: FieldLabelProps) {
  const { labelColor, focused } = useFieldContext({ error, touched, disabled: !editable });
  const { setName } = useContext(FieldContext);
  const text = String(label ?? '');
  useEffect(() => setName(text), [setName, text]);
  if (!text) return null;

  const isFloating = focused || String(value ?? '') !== '';
  return (
    <Animated.View
      // Screen readers find the label as the name of the input.
      aria-hidden
      style={{
        position: 'absolute',
        left: scaleUsingWidth(withIcon ? 45 : 12),
        top: 4,
        zIndex: 5,
        pointerEvents: 'none',
        transformOrigin: 'left',
        transform: isFloating ? FLOATING : RESTING,
        opacity: isFloating && !focused && editable ? 0.6 : 1,
        transitionProperty: ['transform', 'opacity'],
        transitionDuration: 200,
        transitionTimingFunction: EASING,
      }}
    >
      <Text
        text={text}
        family="MUKTA_REGULAR"
        weight="H5"
        color={labelColor}
        numberOfLines={1}
        // Like what is typed below it: larger letters would lie over each other.
        allowFontScaling={false}
      />
    </Animated.View>
  );
}
