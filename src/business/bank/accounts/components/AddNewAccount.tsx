/*
 * Invites the user to open a professional account, to connect one from another bank, or both. The
 * offer decides whether the first button exists; connecting is offered either way.
 */
import { useNavigation } from '@react-navigation/native';
import type { Navigation } from '@/app/routes/records';
import { useOfferActions } from '@/business/corporate/hooks/useOfferActions';
import { useTranslation } from '@/core/texts/I18n';
import { Buttons } from '@/design-system/components/buttons/Buttons';
import { InternalAccountInformation } from './InternalAccountInformation';
import { InvitationPanel } from './panels/InvitationPanel';

/** For a user who has no account to show. */
export function AddNewAccount() {
  const { t } = useTranslation();
  const { navigate } = useNavigation<Navigation>();
  // Governs two things at once: whether the opening button is there, and how the connecting button
  // looks.
  const { canCreateProAccount } = useOfferActions();
  // The connecting button is primary when it stands alone and steps back to secondary beside the
  // opening button, so there is one primary button in both cases.
  const SecondButton = canCreateProAccount ? Buttons.Secondary : Buttons.Primary;
  return (
    <InvitationPanel title={t('screens.firstAccountScreen.title')}>
      <InternalAccountInformation />
      {canCreateProAccount && (
        <Buttons.Primary
          label={t('screens.firstAccountScreen.primaryCta')}
          withoutSpacing
          noMargin
          onPress={() => navigate('KYC_SELECT_OFFER')}
        />
      )}
      <SecondButton
        label={t('screens.firstAccountScreen.secondaryCta')}
        withoutSpacing
        onPress={() => navigate('MODAL_CHOOSE_AGGREGATED_ACCOUNT')}
      />
    </InvitationPanel>
  );
}
