/*
 * Wraps its children in a view that fills the screen and carries the touch handlers of
 * `useDisconnectOnInactive`, which gets the user from the store and so follows each change of it.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { useSelector } from 'react-redux';
import { useDisconnectOnInactive } from '@/business/user/hooks/useDisconnectOnInactive';
import { selectAuthenticatedUser } from '@/business/user/userSelectors';

/** Sees every touch of the application, and takes none. */
export function PanProvider({ children }: { children: ReactNode }) {
  const touchHandlers = useDisconnectOnInactive(useSelector(selectAuthenticatedUser));
  return (
    <View {...touchHandlers} style={{ flex: 1 }}>
      {children}
    </View>
  );
}
