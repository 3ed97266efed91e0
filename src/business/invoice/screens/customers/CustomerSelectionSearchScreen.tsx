/*
 * Searches by name among the customers of one status. The text lives in this screen alone and
 * narrows the list at each letter, through filterCustomers. A tapped row calls the function that
 * came with the route; cancelling goes back without calling it.
 */
import { useState } from 'react';
import { FlatList, Keyboard, View } from 'react-native';
import { useSelector } from 'react-redux';
import type { ScreenProps } from '@/app/routes/records';
import { CustomerRow } from '@/business/invoice/components/CustomerRow';
import { type State, selectCustomersByStatus } from '@/business/invoice/customerSelectors';
import { scaleUsingWidth } from '@/core/brand/scaling';
import { useTranslation } from '@/core/texts/I18n';
import { Buttons } from '@/design-system/components/buttons/Buttons';
import { FieldTextInput } from '@/ui/forms/FieldTextInput';
import { FieldWrapper } from '@/ui/forms/FieldWrapper';
import { Cross } from '@/ui/icons/Cross';
import { Search } from '@/ui/icons/Search';
import { WhitePage } from '@/ui/pages/WhitePage';
import { filterCustomers } from './filterCustomers';

/** What a pick does, and where it leads, is up to whoever opened the search. */
export function CustomerSelectionSearchScreen({
  navigation,
  route,
}: ScreenProps<'CUSTOMER_SELECTION_FULL_SCREEN'>) {
  const { t } = useTranslation();
  // The status limits who can be found at all. The callback is handed to the rows as it is, so
  // closing this screen after a pick is its task.
  const { status, onPress } = route.params;
  const [query, setQuery] = useState('');
  const customers = useSelector((state: State) => selectCustomersByStatus(state, { status }));
  // Looks at the customers before the search: a query that matches nobody leaves the field in
  // place, to be corrected. The hooks have to stay above this return, since React needs the same
  // ones at each render.
  if (customers.length === 0) return <View />;

  // The list is filtered anew at each render. For "dip", the words of "Jean Dupont" are cut to
  // "jea" and "dup"; the latter differs by one letter, so he stays. With an empty query, or a
  // single letter, everybody stays, as one difference is let through. Once there is text, the
  // search icon gives way to a cross that empties the field.
  return (
    <WhitePage outsideTabNavigation style={{ alignItems: 'stretch' }}>
      <View
        style={{
          flexDirection: 'row',
          alignItems: 'center',
          gap: scaleUsingWidth(16),
          paddingHorizontal: scaleUsingWidth(16),
          paddingVertical: scaleUsingWidth(8),
        }}
      >
        <View style={{ flex: 1 }}>
          <FieldWrapper>
            <FieldTextInput
              autoFocus
              value={query}
              onChangeText={setQuery}
              withLabel={false}
              placeholder={t('screens.documentBody.searchCustomer')}
              maxLength={30}
              autoCapitalize="words"
              returnKeyType="done"
              enablesReturnKeyAutomatically
              rightElement={({ color }) =>
                query ? (
                  <Buttons.Icon
                    icon={<Cross color={color} />}
                    label={t('common.delete')}
                    onPress={() => setQuery('')}
                  />
                ) : (
                  <Search color={color} />
                )
              }
            />
          </FieldWrapper>
        </View>
        <Buttons.Ternary label={t('common.cancel')} withoutSpacing onPress={navigation.goBack} />
      </View>
      <FlatList
        data={filterCustomers(customers, query)}
        renderItem={({ item }) => <CustomerRow customer={item} onPress={onPress} />}
        // Each letter may change every row that is drawn: no more than those in view, and a few.
        initialNumToRender={9}
        windowSize={2}
        keyboardShouldPersistTaps="handled"
        onScrollBeginDrag={Keyboard.dismiss}
      />
    </WhitePage>
  );
}
