import { useIsFocused } from '@react-navigation/native';
import { fetchAccount } from '@/business/bank/accounts/accountsActions';
import { AccountBadge } from '@/business/bank/accounts/components/AccountBadge';
import { useActiveBank } from '@/business/bank/accounts/hooks/useActiveBank';
import { useInterval } from '@/core/app-state/useInterval';
import { scaleUsingWidth } from '@/core/brand/scaling';
import { useAsync } from '@/core/sagas/useAsync';
import { useTranslation } from '@/core/texts/I18n';
import { PanelText } from './PanelText';
import { StatusPanel } from './StatusPanel';

/** Milliseconds between two looks at the account: nobody tells this screen when its bank is done. */
const INTERVAL = 5000;

export function ProcessingAggregation() {
  const { t } = useTranslation();
  const { account, bank } = useActiveBank();
  const [look] = useAsync((accountId: string) => fetchAccount({ accountId }));
  useInterval(() => account && look(account.id), useIsFocused() ? INTERVAL : null);
  return (
    <StatusPanel
      top={
        <AccountBadge
          providerUri={bank?.logoUrl}
          accountStatus={account?.status}
          size={scaleUsingWidth(92)}
        />
      }
      title={t('screens.processingAggregation.syncInProgress')}
    >
      <PanelText
        text={t('screens.processingAggregation.syncDescription', {
          bankName: bank?.name ? `${bank.name} ` : '',
        })}
      />
    </StatusPanel>
  );
}
