/*
 * Turns the regional banks into rows with name and departments, and opens the verification card
 * for the one tapped. A tap counts even with the keyboard open, and scrolling closes the keyboard.
 */
import { useNavigation } from '@react-navigation/native';
import { Keyboard } from 'react-native';
import type { Navigation } from '@/app/routes/records';
import type { SubBank } from '@/business/corporate/corporateTypes';
import { List } from '@/ui/list/List';
import { favicon } from '@/ui/pictures/favicon';
import { listDepartments } from './listDepartments';

export function SearchSubBankList({ items }: { items: SubBank[] }) {
  const navigation = useNavigation<Navigation>();
  return (
    <List.ListItems
      data={items.map((subBank) => ({
        id: subBank.id,
        component: List.ItemEntity,
        label: subBank.fullName,
        desc: listDepartments(subBank),
        image: favicon,
        // The whole bank travels in the route params, so the card can show it without a request.
        onPress: () => navigation.navigate('MODAL_SUBBANK_VERIFICATION', { subBank }),
      }))}
      keyboardShouldPersistTaps="handled"
      onScrollBeginDrag={Keyboard.dismiss}
    />
  );
}
