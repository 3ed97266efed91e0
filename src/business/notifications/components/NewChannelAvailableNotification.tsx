/*
 * Shows a list item that tells of a new way to connect a bank, and opens the bank settings when
 * pressed.
 */
import { useNavigation } from '@react-navigation/native';
import type { Navigation } from '@/app/routes/records';
import { ConnectAccount } from '@/business/notifications/pictures/ConnectAccount';
import { useTranslation } from '@/core/texts/I18n';
import { ListItemButton } from '@/ui/list/ListItemButton';

/** A bank wants to be connected anew, in another way. */
export function NewChannelAvailableNotification() {
  const { t } = useTranslation();
  // The target is nested: HOME_SETTINGS_MAIN is the navigator, and SETTINGS_BANKS the screen to
  // open within it.
  const { navigate } = useNavigation<Navigation>();
  return (
    <ListItemButton
      label={t('screens.addAggregatedAccount.newChannelAvailable.title')}
      desc={t('screens.addAggregatedAccount.newChannelAvailable.messageStrong')}
      imageSrc={ConnectAccount}
      onPress={() => navigate('HOME_SETTINGS_MAIN', { screen: 'SETTINGS_BANKS' })}
    />
  );
}
