/*
 * Shows the customers inside `LoadedCustomers`, either as a list or as the element given for an
 * empty one. Pressing a customer opens its documents, and pulling the list loads the customers
 * again.
 */
import { useNavigation } from '@react-navigation/native';
import type { ReactElement } from 'react';
import { ScrollView } from 'react-native';
import { useDispatch } from 'react-redux';
import type { Navigation } from '@/app/routes/records';
import { CustomersList } from '@/business/invoice/components/CustomersList';
import { LoadedCustomers } from '@/business/invoice/components/LoadedCustomers';
import { loadCustomers } from '@/business/invoice/customerActions';
import type { EnumCustomerStatus } from '@/business/invoice/customerConstants';
import { scaleUsingHeight } from '@/core/brand/scaling';

type CustomersTabProps = {
  status?: EnumCustomerStatus;
  /** Stands in place of an empty list. */
  empty?: ReactElement;
  /** Kept free below the last customer. */
  bottomSpace: number;
};

/**
 * `empty` alone decides: when it is given, the list isn't drawn, `status` has no effect and there
 * is nothing to pull. Pass it when there are no customers at all, not when one status has none.
 */
export function CustomersTab({ status, empty, bottomSpace }: CustomersTabProps) {
  const dispatch = useDispatch();
  const { navigate } = useNavigation<Navigation>();
  return (
    <LoadedCustomers>
      {() =>
        empty ? (
          <ScrollView contentContainerStyle={{ paddingBottom: bottomSpace }}>{empty}</ScrollView>
        ) : (
          <CustomersList
            status={status}
            onPress={({ id }) => navigate('INVOICE_CLIENT', { customerId: id })}
            onRefresh={() => dispatch(loadCustomers())}
            style={{ marginTop: scaleUsingHeight(8), marginBottom: bottomSpace }}
          />
        )
      }
    </LoadedCustomers>
  );
}
