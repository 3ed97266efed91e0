/*
 * Draws customers from the Redux store as one scrolling card, with a CustomerRow for each. A press
 * on a row goes to the caller's onPress; the search field takes no typing and opens the
 * full-screen search with the same handler and status. Nothing is loaded here: a pull only calls
 * onRefresh, and new rows appear when the store changes.
 */
import { useNavigation } from '@react-navigation/native';
import { FlatList, type StyleProp, View, type ViewStyle } from 'react-native';
import { useSelector } from 'react-redux';
import type { Navigation } from '@/app/routes/records';
import { CustomerRow } from '@/business/invoice/components/CustomerRow';
import type { EnumCustomerStatus } from '@/business/invoice/customerConstants';
import { type State, selectCustomersByStatus } from '@/business/invoice/customerSelectors';
import type { Customer } from '@/business/invoice/customerTypes';
import { scaleUsingHeight, scaleUsingWidth } from '@/core/brand/scaling';
import { THEME } from '@/core/brand/theme';
import { useTranslation } from '@/core/texts/I18n';
import { FieldTextInput } from '@/ui/forms/FieldTextInput';
import { FieldWrapper } from '@/ui/forms/FieldWrapper';
import { Search } from '@/ui/icons/Search';
import { Separator } from '@/ui/list/ListItems';
import { CARD_SHADOW } from '@/ui/list/WhiteRoundedContainer';

type CustomersListProps = {
  /** Without one, the customers that aren't archived. */
  status?: EnumCustomerStatus;
  /**
   * Pass a handler that keeps its identity between renders: the rows are memoised, and a new
   * function would draw each of them again. It also travels to the search screen as a route param.
   */
  onPress: (customer: Customer) => void;
  /** Without it the list can't be pulled. */
  onRefresh?: () => void;
  /** Of the card around the rows. */
  style?: StyleProp<ViewStyle>;
};

/**
 * Comes before the caller's style in the list, so the caller wins where both set the same
 * property.
 */
const CARD: ViewStyle = {
  marginHorizontal: scaleUsingWidth(15),
  marginBottom: scaleUsingHeight(20),
  borderWidth: 1,
  borderColor: THEME.info[100],
  borderRadius: 16,
  backgroundColor: THEME.white,
  boxShadow: CARD_SHADOW,
};

/** The customers of one status, under a field that leads to their search. It scrolls by itself, and draws what is in view. */
export function CustomersList({ status, onPress, onRefresh, style }: CustomersListProps) {
  const { t } = useTranslation();
  const { navigate } = useNavigation<Navigation>();
  // useSelector compares by reference, so another array causes a new drawing even if it holds the
  // same customers.
  const customers = useSelector((state: State) => selectCustomersByStatus(state, { status }));
  // Without customers there is no search field and no pull to refresh either.
  if (customers.length === 0) return <View />;

  // The card's style is on the content container, so its border surrounds the search field and the
  // rows together and scrolls with them.
  return (
    <FlatList
      data={customers}
      refreshing={false}
      onRefresh={onRefresh}
      renderItem={({ item }) => <CustomerRow customer={item} onPress={onPress} />}
      ItemSeparatorComponent={Separator}
      contentContainerStyle={[CARD, style]}
      ListHeaderComponent={
        <View style={{ padding: scaleUsingWidth(16) }}>
          <FieldWrapper>
            <FieldTextInput
              editable={false}
              disabled={false}
              withLabel={false}
              placeholder={t('screens.documentBody.searchCustomer')}
              rightElement={({ color }) => <Search color={color} />}
              onChangeText={() => {}}
              onTouch={() => navigate('CUSTOMER_SELECTION_FULL_SCREEN', { onPress, status })}
            />
          </FieldWrapper>
        </View>
      }
    />
  );
}
