/*
 * Shows an illustrated notification that leads to the choice of an offer when pressed.
 */
import { useNavigation } from '@react-navigation/native';
import type { StyleProp, ViewStyle } from 'react-native';
import type { Navigation } from '@/app/routes/records';
import { useTranslation } from '@/core/texts/I18n';
import { Notification } from '@/ui/block/Notification';
import { Cards } from '@/ui/pictures/Cards';

/** Invites a customer who has no account with the product yet to open one. */
export function InternalAccountSuggestion({ style }: { style?: StyleProp<ViewStyle> }) {
  // Nothing here checks whether the customer already has an account, so the parent must decide
  // when to render this. It also sets the outer spacing through style.
  const { t } = useTranslation();
  const { navigate } = useNavigation<Navigation>();
  return (
    <Notification
      theme="primary"
      variant="illustration"
      illustration={Cards}
      label={t('screens.userSettings.openZeltoAccountNotification.title')}
      subText={t('screens.userSettings.openZeltoAccountNotification.desc')}
      hasSubTextActiveColor={false}
      withArrow
      onPress={() => navigate('KYC_SELECT_OFFER')}
      style={style}
    />
  );
}
