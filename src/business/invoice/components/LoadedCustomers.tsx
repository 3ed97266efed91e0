import { useIsFocused } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { useSelector } from 'react-redux';
import { loadCustomers } from '@/business/invoice/customerActions';
import { selectHasLoadedCustomers } from '@/business/invoice/customerSelectors';
import { useLoad } from '@/core/sagas/useLoad';
import { Loaded } from '@/ui/containers/Loaded';

/** Shows the customers once the server's list is there: before, an empty one would pass for a company without any. */
export function LoadedCustomers({ children }: { children: () => ReactNode }) {
  const hasLoaded = useSelector(selectHasLoadedCustomers);
  const isFocused = useIsFocused();
  const loading = useLoad(loadCustomers, { isNeeded: !hasLoaded && isFocused });
  return (
    <Loaded {...loading} data={hasLoaded || null}>
      {children}
    </Loaded>
  );
}
