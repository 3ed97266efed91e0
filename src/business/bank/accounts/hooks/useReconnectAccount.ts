import { useNavigation } from '@react-navigation/native';
import type { Navigation } from '@/app/routes/records';
import { EnumWidgetType } from '@/business/bank/accounts/aggregationConstants';

/** Gives the function that opens the connector to renew the credentials of an account at another bank. */
export function useReconnectAccount(accountId?: string) {
  const { navigate } = useNavigation<Navigation>();
  return () =>
    navigate('MODAL_ADD_AGGREGATED_ACCOUNT', {
      screen: 'AGGREGATED_WIDGET',
      params: { accountId, type: EnumWidgetType.EditCredentials },
    });
}
