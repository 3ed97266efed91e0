/*
 * Opens the choice sheet from a small page and adds up the bottom padding beneath its cancel
 * entry, which has to match the safe area's bottom inset.
 */
import { ActionSheetProvider } from '@expo/react-native-action-sheet';
import { fireEvent, render, screen } from '@testing-library/react-native';
import { StyleSheet, Text } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import type { ReactTestInstance } from 'react-test-renderer';
import { useChoiceSheet } from './useChoiceSheet';

const INSETS = { top: 0, right: 0, bottom: 48, left: 0 };

function Page() {
  const showSheet = useChoiceSheet();
  return <Text onPress={() => showSheet([{ label: 'Supprimer', run: () => {} }], 'Annuler')}>Options</Text>;
}

/** The room that an element and the boxes around it leave below them. */
const getRoomBelow = ({ parent, type, props }: ReactTestInstance): number =>
  (typeof type === 'string' ? Number(StyleSheet.flatten(props.style)?.paddingBottom ?? 0) : 0) +
  (parent ? getRoomBelow(parent) : 0);

// `useCustomActionSheet` has the provider draw the sheet in JavaScript on iOS, too, so its entries
// can be found in the rendered tree.
test('the last entry of the sheet that Android draws stands clear of the navigation bar', () => {
  render(
    <SafeAreaInsetsContext value={INSETS}>
      <ActionSheetProvider useCustomActionSheet>
        <Page />
      </ActionSheetProvider>
    </SafeAreaInsetsContext>,
  );
  fireEvent.press(screen.getByText('Options'));
  // Only host elements count in the sum, as a component and the view it renders may carry the same
  // style, which would make 96 of 48.
  expect(getRoomBelow(screen.getByText('Annuler'))).toBe(INSETS.bottom);
});
