/*
 * Puts a funnel step's progress into a centred bar of fixed scaled width, or renders nothing when
 * the step doesn't ask for one.
 */
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { scaleUsingWidth } from '@/core/brand/scaling';
import { useTranslation } from '@/core/texts/I18n';
import { ProgressBar, type ProgressBarProps } from './ProgressBar';

type StepNavigatorProgressBarProps = {
  /**
   * The inner `step` goes unchanged to the bar as its fraction: 0.5 fills half.
   */
  step: { withProgressBar?: boolean; step: number };
  style?: StyleProp<ViewStyle>;
  /**
   * Spread last, so its label replaces the translated one.
   */
  progressBarStyle?: Omit<ProgressBarProps, 'percent'>;
};

/** How far a funnel has come, if its current step asks for it. */
export function StepNavigatorProgressBar({ step, style, progressBarStyle }: StepNavigatorProgressBarProps) {
  const { t } = useTranslation();
  if (!step.withProgressBar) return null;
  return (
    <View style={[{ alignSelf: 'stretch', alignItems: 'center', zIndex: 2 }, style]}>
      <View style={{ width: scaleUsingWidth(160) }}>
        <ProgressBar percent={step.step} label={t('common.progress')} {...progressBarStyle} />
      </View>
    </View>
  );
}
