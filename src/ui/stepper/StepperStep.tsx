import type { ReactElement, ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { scaleUsingWidth } from '@/core/brand/scaling';
import { THEME } from '@/core/brand/theme';
import { Text } from '@/design-system/components/typography/Text';
import { StepperIcon, type StepperIconProps } from './StepperIcon';
import { STEP_STYLES, STEPPER_CIRCLE_RIGHT_MARGIN, STEPPER_CIRCLE_SIZE } from './stepperTheme';
import { VerticalStepLine, type VerticalStepLineProps } from './VerticalStepLine';

type StepperStepProps = {
  state: keyof typeof STEP_STYLES;
  label?: string;
  subLabel?: string;
  iconProps?: StepperIconProps;
  /** Beside the line, aligned with the label. */
  children?: ReactNode;
  /** For the last step. */
  hideVerticalLine?: boolean;
  verticalLineBorderStyle?: VerticalStepLineProps['borderStyle'];
  /** Needed by a step without content: the line is as high as the content otherwise. */
  verticalLineHeight?: VerticalStepLineProps['height'];
  /** At the right end of the title row. */
  rightIcon?: ReactElement;
  style?: StyleProp<ViewStyle>;
};

/** A step of a sequence, with the line that leads to the next one. */
export function StepperStep({
  state,
  label,
  subLabel,
  iconProps,
  children,
  hideVerticalLine = false,
  verticalLineBorderStyle,
  verticalLineHeight,
  rightIcon,
  style,
}: StepperStepProps) {
  const { backgroundColor, labelColor, lineColor } = STEP_STYLES[state];
  return (
    <View style={style}>
      <View style={{ flexDirection: 'row', alignItems: 'center' }}>
        <StepperIcon backgroundColor={backgroundColor} {...iconProps} />
        <View style={{ flexShrink: 1 }}>
          <Text text={label} family="MUKTA_BOLD" weight="H4" color={labelColor} />
          {subLabel ? (
            <Text text={subLabel} family="MUKTA_REGULAR" weight="H5" color={THEME.info[400]} />
          ) : null}
        </View>
        {rightIcon && <View style={{ position: 'absolute', right: 0 }}>{rightIcon}</View>}
      </View>
      <View style={{ flexDirection: 'row', flexGrow: 1 }}>
        <View
          style={{
            width: STEPPER_CIRCLE_SIZE,
            marginRight: STEPPER_CIRCLE_RIGHT_MARGIN,
            paddingVertical: scaleUsingWidth(4),
            alignItems: 'center',
          }}
        >
          {!hideVerticalLine && (
            <VerticalStepLine
              color={lineColor}
              borderStyle={verticalLineBorderStyle}
              height={verticalLineHeight}
            />
          )}
        </View>
        <View style={{ flex: 1 }}>{children}</View>
      </View>
    </View>
  );
}
