/*
 * Fills the place of an aggregated account with an invitation to add one. The explanation is the
 * shared `InternalAccountInformation`, and the button opens the modal where an account is chosen.
 * `InvitationPanel` spaces the two, so the button's own margins are switched off.
 */
import { useNavigation } from '@react-navigation/native';
import type { Navigation } from '@/app/routes/records';
import { InternalAccountInformation } from '@/business/bank/accounts/components/InternalAccountInformation';
import { useTranslation } from '@/core/texts/I18n';
import { Buttons } from '@/design-system/components/buttons/Buttons';
import { InvitationPanel } from './InvitationPanel';

export function NoAggregatedAccount() {
  const { t } = useTranslation();
  const { navigate } = useNavigation<Navigation>();
  return (
    <InvitationPanel title={t('screens.noAggregatedAccount.title')}>
      <InternalAccountInformation />
      <Buttons.Primary
        label={t('screens.noAggregatedAccount.cta')}
        withoutSpacing
        noMargin
        onPress={() => navigate('MODAL_CHOOSE_AGGREGATED_ACCOUNT')}
      />
    </InvitationPanel>
  );
}
