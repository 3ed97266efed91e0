/*
 * Gives the transfer and card buttons as a fragment without a container, so the parent's row
 * spaces them like its own children. The transfer button opens a sheet of choices, while the card
 * button goes straight to a screen. A hint about new transfer features is wrapped around the first
 * button alone.
 */
import { useNavigation } from '@react-navigation/native';
import type { Navigation } from '@/app/routes/records';
import type { BankAccount } from '@/business/bank/accounts/accountsTypes';
import { useTransferActions } from '@/business/bank/accounts/hooks/useTransferActions';
import { scaleUsingWidth } from '@/core/brand/scaling';
import { useTranslation } from '@/core/texts/I18n';
import { MessageNewFeature } from '@/ui/block/messageNewFeature/MessageNewFeature';
import { Card } from '@/ui/icons/Card';
import { Transfer } from '@/ui/icons/Transfer';
import { IconWithLabelButton } from './IconWithLabelButton';

/** What only the customer's own account can do. */
export function OwnAccountActions({ account }: { account: BankAccount }) {
  const { t } = useTranslation();
  const { navigate } = useNavigation<Navigation>();
  // Only the transfers depend on `account`; the card screen is opened without being told which
  // account is meant.
  const { showActions } = useTransferActions(account);
  return (
    <>
      <MessageNewFeature
        storageKey="TRANSFR_NEW_FEATURES_TUTORIAL"
        triggerMode="focus"
        placement="bottom"
        content={t('screens.accounts.messageTransferNewFeatures')}
        style={{ position: 'absolute', left: 0, width: scaleUsingWidth(270) }}
      >
        <IconWithLabelButton icon={Transfer} label={t('common.transfer')} onPress={showActions} />
      </MessageNewFeature>
      <IconWithLabelButton icon={Card} label={t('common.card')} onPress={() => navigate('CARD_MAIN')} />
    </>
  );
}
