/*
 * Builds the bar above a customer's documents: the name as title and one icon that opens a sheet
 * of actions. The customer's id comes from the route; the store tells whether the customer is
 * archived and has documents, and `getCustomerChoices` turns these two facts into the choices on
 * offer.
 */
import { useNavigation, useRoute } from '@react-navigation/native';
import { useDispatch, useSelector } from 'react-redux';
import type { Navigation, ScreenProps } from '@/app/routes/records';
import { deleteCustomer, editCustomer } from '@/business/invoice/customerActions';
import { type State as CustomersState, selectCustomerById } from '@/business/invoice/customerSelectors';
import { type State, selectDocumentsByCustomerId } from '@/business/invoice/documentSelectors';
import { THEME } from '@/core/brand/theme';
import { useTranslation } from '@/core/texts/I18n';
import { NavBarLevel2 } from '@/ui/headers/NavBarLevel2';
import { Options } from '@/ui/icons/Options';
import { useChoiceSheet } from '@/ui/modals/useChoiceSheet';
import { type CustomerChoice, getCustomerChoices } from './customerChoices';

/** Names the customer, and offers what can be done with it. */
export function CustomerDocumentsHeader() {
  const { t } = useTranslation();
  const navigation = useNavigation<Navigation>();
  const dispatch = useDispatch();
  const { customerId: id } = useRoute<ScreenProps<'INVOICE_CLIENT'>['route']>().params;
  // Undefined when the store doesn't hold the customer: the title is then missing and the choices
  // are those of one that isn't archived.
  const customer = useSelector((state: CustomersState) => selectCustomerById(state, { id }));
  const hasDocuments = useSelector((state: State) => selectDocumentsByCustomerId(state, id).length > 0);
  const showSheet = useChoiceSheet();

  // The `Record` type demands an effect for each choice, so a new one can't be added without its
  // action.
  const effects: Record<CustomerChoice, () => void> = {
    update: () => navigation.navigate('MODAL_ADD_EDIT_CUSTOMER', { id }),
    archive: () => dispatch(editCustomer({ id, isArchived: true })),
    unarchive: () => dispatch(editCustomer({ id, isArchived: false })),
    delete() {
      dispatch(deleteCustomer({ customerId: id }));
      // Leaves at once, without waiting for the deletion to succeed.
      navigation.goBack();
    },
  };
  const choices = getCustomerChoices(Boolean(customer?.isArchived), hasDocuments).map((choice) => ({
    label: t(`customer.actions.${choice}`),
    run: effects[choice],
  }));
  const options = {
    icon: <Options size={32} color={THEME.info[800]} />,
    label: t('customer.actions.title'),
    onPress: () => showSheet(choices, t('document.actions.back')),
  };
  return <NavBarLevel2 title={customer?.name} withShadow icons={[options]} />;
}
