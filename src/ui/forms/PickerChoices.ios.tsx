/*
 * Lets the user turn a wheel in a modal and hands over the choice only on confirmation. Turning
 * the wheel changes local state alone, so closing by a press above the panel discards it. The
 * picker mounts this only while open, so each opening starts from the current value.
 */
import { Picker as Wheel } from '@react-native-picker/picker';
import { useState } from 'react';
import { Modal, Pressable } from 'react-native';
import { THEME } from '@/core/brand/theme';
import { useTranslation } from '@/core/texts/I18n';
import { TouchRest } from '@/ui/navigation/TouchRest';
import type { PickerChoicesProps, PickerValue } from './PickerChoices';
import { WheelPanel } from './WheelPanel';

/** The open list of a picker: a wheel in the place of the keyboard. It already rests on its first item. */
export function PickerChoices<Value extends PickerValue>({
  items,
  value,
  doneText,
  onChoose,
  onClose,
}: PickerChoicesProps<Value>) {
  const { t } = useTranslation();
  // The fallback matches where the wheel rests: with a value of no item, confirming at once
  // chooses `items[0]`. An empty list leaves this undefined, and confirming then just closes.
  const [chosen, setChosen] = useState(() => items.find((item) => item.value === value) ?? items[0]);
  return (
    <Modal transparent animationType="slide" onRequestClose={onClose}>
      <Pressable role="button" aria-label={t('common.close')} onPress={onClose} style={{ flex: 1 }} />
      <WheelPanel
        label={doneText ?? t('common.validate')}
        onConfirm={() => (chosen ? onChoose(chosen.value) : onClose())}
      >
        <Wheel
          selectedValue={chosen?.value}
          onValueChange={(_, index) => setChosen(items[index])}
          style={{ height: '99%', overflow: 'hidden' }}
        >
          {items.map((item) => (
            <Wheel.Item key={item.value} {...item} color={THEME.info[800]} />
          ))}
        </Wheel>
      </WheelPanel>
      <TouchRest />
    </Modal>
  );
}
