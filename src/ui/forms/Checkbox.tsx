/*
 * Draws a checkbox from its state alone. Fill and border are chosen separately, each by the first
 * condition that holds, and the two rank the conditions differently. The mark inside is a tick, or
 * a dash when the box is only partially checked.
 */
import { View } from 'react-native';
import { scaleUsingWidth } from '@/core/brand/scaling';
import { THEME } from '@/core/brand/theme';
import { Ok } from '@/ui/icons/Ok';

const { info, danger, primary, white, transparent } = THEME;

type CheckboxState = {
  checked?: boolean;
  /** For a box that stands for several, of which only some are checked. */
  partiallyChecked?: boolean;
  error?: boolean;
  disabled?: boolean;
};

/**
 * Disabled outranks error, and error outranks checked: a checked box with an error is filled with
 * `danger[200]`, not with the primary colour.
 */
function getFill({ checked, partiallyChecked, error, disabled }: CheckboxState): string {
  if (disabled) return info[90];
  if (error) return danger[200];
  if (checked) return primary.default;
  return partiallyChecked ? primary[100] : transparent;
}

/**
 * Here checked comes first, so that same box keeps the `primary[600]` border; an error shows in
 * the border only while nothing is checked. Disabled doesn't count.
 */
function getBorder({ checked, partiallyChecked, error }: CheckboxState): string {
  if (checked) return primary[600];
  if (partiallyChecked) return primary[100];
  return error ? danger.default : info[400];
}

/** The box alone: it takes no touch. */
export function Checkbox(state: CheckboxState) {
  return (
    <View
      style={{
        width: scaleUsingWidth(16),
        height: scaleUsingWidth(16),
        borderRadius: 4,
        borderWidth: 2,
        borderColor: getBorder(state),
        backgroundColor: getFill(state),
        alignItems: 'center',
        justifyContent: 'center',
      }}
    >
      {state.checked && <Ok size={15} color={white} />}
      {!state.checked && state.partiallyChecked && (
        <View style={{ width: 5, height: 1, backgroundColor: white }} />
      )}
    </View>
  );
}
