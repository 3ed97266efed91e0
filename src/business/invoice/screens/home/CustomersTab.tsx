import { useIsFocused, useNavigation } from '@react-navigation/native';
import type { ReactElement } from 'react';
import { ScrollView } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import type { Navigation } from '@/app/routes/records';
import { CustomersList } from '@/business/invoice/components/CustomersList';
import { loadCustomers } from '@/business/invoice/customerActions';
import type { EnumCustomerStatus } from '@/business/invoice/customerConstants';
import { type State, selectHasLoadedCustomers } from '@/business/invoice/customerSelectors';
import { scaleUsingHeight } from '@/core/brand/scaling';
import { useLoad } from '@/core/sagas/useLoad';
import { Loaded } from '@/ui/containers/Loaded';

type CustomersTabProps = {
  status?: EnumCustomerStatus;
  /** Stands in place of an empty list. */
  empty?: ReactElement;
  /** Kept free below the last customer. */
  bottomSpace: number;
};

export function CustomersTab({ status, empty, bottomSpace }: CustomersTabProps) {
  const dispatch = useDispatch();
  const { navigate } = useNavigation<Navigation>();
  const hasLoaded = useSelector((state: State) => selectHasLoadedCustomers(state));
  const isFocused = useIsFocused();
  const loading = useLoad(loadCustomers, { isNeeded: !hasLoaded && isFocused });
  return (
    <Loaded {...loading} data={hasLoaded || null}>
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
    </Loaded>
  );
}
