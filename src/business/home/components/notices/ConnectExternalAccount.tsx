/*
 * A tile that leads to the choice of a bank. It checks no condition itself: `HomeNotices` draws it
 * when a connection is broken and no new channel is available, as that case has a tile of its own.
 */
import { useNavigation } from '@react-navigation/native';
import type { Navigation } from '@/app/routes/records';
import { ConnectAccount } from '@/business/notifications/pictures/ConnectAccount';
import { useTranslation } from '@/core/texts/I18n';
import { ListItemButton } from '@/ui/list/ListItemButton';

/** For a user whose connection to a bank is broken. */
export function ConnectExternalAccount() {
  const { t } = useTranslation();
  const { navigate } = useNavigation<Navigation>();
  return (
    <ListItemButton
      label={t('screens.addAggregatedAccount.selectProvider.addBankLabel')}
      desc={t('screens.noAggregatedAccount.connectYourBank')}
      imageSrc={ConnectAccount}
      onPress={() => navigate('MODAL_CHOOSE_AGGREGATED_ACCOUNT')}
    />
  );
}
