/*
 * Lets the user pick a customer for the document being edited, or create one. A pick from the list
 * goes into the document editor in the store, and the screen returns to the document. A new
 * customer takes another path, through the form, which selects the customer itself and returns to
 * the document without coming back here.
 */
import { useCallback } from 'react';
import { View } from 'react-native';
import { useDispatch } from 'react-redux';
import type { ScreenProps } from '@/app/routes/records';
import { CustomersList } from '@/business/invoice/components/CustomersList';
import { Divider } from '@/business/invoice/components/Divider';
import { LoadedCustomers } from '@/business/invoice/components/LoadedCustomers';
import type { Customer } from '@/business/invoice/customerTypes';
import { setDocumentEditorClient } from '@/business/invoice/documentSlice';
import { scaleUsingHeight, scaleUsingWidth } from '@/core/brand/scaling';
import { THEME } from '@/core/brand/theme';
import { useTranslation } from '@/core/texts/I18n';
import { Buttons } from '@/design-system/components/buttons/Buttons';
import { Typography } from '@/design-system/components/typography/Typography';
import { Plus } from '@/ui/icons/Plus';
import { WhitePage } from '@/ui/pages/WhitePage';

/** Chooses for whom the document in the editor is. */
export function CustomerSelectionScreen({ navigation }: ScreenProps<'INVOICE_CUSTOMER_SELECTION'>) {
  const { t } = useTranslation();
  const dispatch = useDispatch();

  // From the search, too: the editor lies beneath both, and they close.
  const choose = useCallback(
    (customer: Customer) => {
      // The customer is in the store before the document shows again, so nothing has to be passed
      // along with the navigation.
      dispatch(setDocumentEditorClient(customer));
      navigation.navigate('INVOICE_DOCUMENT_MANAGER');
    },
    [dispatch, navigation],
  );

  // The flag fromDocumentCreation makes the form select the customer that it creates; without it,
  // the customer would just be added. The list is given to LoadedCustomers as a function, so it
  // isn't built until that component calls for it.
  return (
    <WhitePage headerSize="large" outsideTabNavigation style={{ alignItems: 'stretch' }}>
      <View style={{ paddingHorizontal: scaleUsingWidth(16) }}>
        <Typography.Text
          text={t('screens.customerSelection.subtitle')}
          family="MUKTA_BOLD"
          weight="H4"
          centered
        />
        <Typography.Text
          text={t('screens.customerSelection.text')}
          family="MUKTA_REGULAR"
          weight="H5"
          color={THEME.info[400]}
          centered
        />
        <Buttons.Ternary
          icon={Plus}
          iconSize={28}
          label={t('screens.customerSelection.createCustomer')}
          onPress={() => navigation.navigate('MODAL_ADD_EDIT_CUSTOMER', { fromDocumentCreation: true })}
        />
      </View>
      <Divider />
      <LoadedCustomers>
        {() => <CustomersList onPress={choose} style={{ marginTop: scaleUsingHeight(20) }} />}
      </LoadedCustomers>
    </WhitePage>
  );
}
