import { useActionSheet } from '@expo/react-native-action-sheet';
import { NavigationRouteContext } from '@react-navigation/native';
import { useContext } from 'react';
import { Keyboard } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { logUnlessReported } from '@/core/errors/logging';
import { useHasClosed } from '@/core/navigation/useHasClosed';
import { Fonts } from '@/design-system/components/typography/Fonts';
import { useTouchRest } from '@/ui/navigation/TouchRest';

export type Choice = { label: string; run: () => unknown; isDestructive?: boolean };

/** Asks what to do, in a sheet of the platform. Its last entry, and closing it, choose nothing. */
export function useChoiceSheet() {
  const { showActionSheetWithOptions } = useActionSheet();
  const { bottom } = useSafeAreaInsets();
  const rest = useTouchRest();
  const hasClosed = useHasClosed(useContext(NavigationRouteContext)?.key);
  return (choices: Choice[], cancelLabel: string) => {
    Keyboard.dismiss();
    showActionSheetWithOptions(
      {
        options: [...choices.map(({ label }) => label), cancelLabel],
        cancelButtonIndex: choices.length,
        destructiveButtonIndex: choices.findIndex(({ isDestructive }) => isDestructive),
        textStyle: { fontFamily: Fonts.FAMILIES.MUKTA_REGULAR },
        // Android's navigation bar lies over the sheet's last entry.
        containerStyle: { paddingBottom: bottom },
      },
      (index = choices.length) => {
        rest();
        // Nothing closes the sheet when the sign-out closes the page beneath it.
        if (hasClosed()) return;
        Promise.resolve(choices[index]?.run()).catch(logUnlessReported);
      },
    );
  };
}
