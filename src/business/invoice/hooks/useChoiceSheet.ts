import { useActionSheet } from '@expo/react-native-action-sheet';
import { Keyboard } from 'react-native';
import { Fonts } from '@/design-system/components/typography/Fonts';

export type Choice = { label: string; run: () => unknown };

/** Asks what to do, in a sheet of the platform. Its last entry, and closing it, choose nothing. */
export function useChoiceSheet() {
  const { showActionSheetWithOptions } = useActionSheet();
  return (choices: Choice[], cancelLabel: string) => {
    Keyboard.dismiss();
    showActionSheetWithOptions(
      {
        options: [...choices.map(({ label }) => label), cancelLabel],
        cancelButtonIndex: choices.length,
        textStyle: { fontFamily: Fonts.FAMILIES.MUKTA_REGULAR },
      },
      (index = choices.length) => void choices[index]?.run(),
    );
  };
}
