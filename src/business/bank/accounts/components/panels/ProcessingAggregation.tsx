/*
 * Shows that the active account is still being synchronized, with its badge, a title and a
 * sentence naming the bank. There is no button, as the customer has nothing to press here.
 */
import { AccountBadge } from '@/business/bank/accounts/components/AccountBadge';
import { useActiveBank } from '@/business/bank/accounts/hooks/useActiveBank';
import { scaleUsingWidth } from '@/core/brand/scaling';
import { useTranslation } from '@/core/texts/I18n';
import { PanelText } from './PanelText';
import { StatusPanel } from './StatusPanel';

export function ProcessingAggregation() {
  const { t } = useTranslation();
  // Either may be missing. The badge is drawn even without a logo, unlike in `BankBadge`, and a
  // known name is passed with a space after it: 'Acme' becomes 'Acme '.
  const { account, bank } = useActiveBank();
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
