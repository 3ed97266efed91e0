import { useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';
import { fetchAccount } from '@/business/bank/accounts/accountsActions';
import { fetchTransactions } from '@/business/bank/transactions/transactionsActions';
import { useAsync } from '@/core/sagas/useAsync';
import { useDispatchPromise } from '@/core/sagas/useDispatchPromise';
import { useTranslation } from '@/core/texts/I18n';
import { BrokenCup } from '@/ui/pictures/BrokenCup';
import { PanelText } from './panels/PanelText';
import { StatusPanel } from './panels/StatusPanel';

type AccountErrorProps = { accountId: string; onReload?: () => void };

/** Stands where an account or its transactions could not be loaded. */
export function AccountError({ accountId, onReload }: AccountErrorProps) {
  const { t } = useTranslation();
  const navigation = useNavigation();
  const dispatchPromise = useDispatchPromise();
  const load = () =>
    Promise.all([
      dispatchPromise(fetchAccount({ accountId })),
      dispatchPromise(fetchTransactions({ accountId })),
    ]);
  const [reload, { isLoading }] = useAsync(load, { onSuccess: onReload });
  // What went wrong long ago may work by now. To load as this appears, too, would never end with a slow bank.
  useEffect(() => navigation.addListener('focus', reload), [navigation, reload]);
  return (
    <StatusPanel
      top={<BrokenCup />}
      title={t('screens.accountTimeout.oops')}
      button={{ label: t('screens.accountTimeout.button'), loading: isLoading, onPress: reload }}
    >
      <PanelText text={t('screens.accountTimeout.problem')} />
    </StatusPanel>
  );
}
