/*
 * Keeps the date on the wheel in its own state and hands it over only on confirmation. Turning the
 * wheel therefore tells the parent nothing.
 */
import DateTimePicker from '@react-native-community/datetimepicker';
import type { Dayjs } from 'dayjs';
import { useState } from 'react';
import Animated from 'react-native-reanimated';
import { createDateFromMoment, createMomentFromDate } from '@/core/format/dateHelpers';
import { useTranslation } from '@/core/texts/I18n';
import { WheelPanel } from './WheelPanel';

type KeyboardDatePickerProps = {
  /**
   * Only moves the panel: when false it slides 400 below the bottom edge but stays mounted, so a
   * date picked and not confirmed is still there when it returns.
   */
  visible?: boolean;
  /** Only the first one counts. */
  date: Dayjs;
  /** Told the date when the user confirms it. */
  onChange: (date: Dayjs) => void;
};

/** A date wheel that slides up from the bottom of its parent. */
export function KeyboardDatePicker({ visible = true, date, onChange }: KeyboardDatePickerProps) {
  const { t } = useTranslation();
  // The initializer runs on the first render alone, so a later `date` doesn't turn the wheel; only
  // a remount starts from it.
  const [picked, setPicked] = useState(() => createDateFromMoment(date));
  return (
    <Animated.View
      style={{
        position: 'absolute',
        left: 0,
        right: 0,
        bottom: visible ? 0 : -400,
        transitionProperty: 'bottom',
        transitionDuration: 500,
        transitionTimingFunction: 'ease-out',
      }}
    >
      <WheelPanel label={t('common.validate')} onConfirm={() => onChange(createMomentFromDate(picked))}>
        <DateTimePicker
          mode="date"
          display="spinner"
          locale="fr"
          value={picked}
          onValueChange={(_, chosen) => setPicked(chosen)}
        />
      </WheelPanel>
    </Animated.View>
  );
}
