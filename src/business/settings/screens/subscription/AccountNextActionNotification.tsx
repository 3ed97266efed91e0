/*
 * Chooses between a suggestion to open an account, the offer's card, a button to finish the
 * opening, and nothing at all. The checks run in that order and the first match wins, so moving
 * one changes what customers see.
 */
import { useNavigation } from '@react-navigation/native';
import { useSelector } from 'react-redux';
import type { Navigation } from '@/app/routes/records';
import { selectCorporateOffer } from '@/business/corporate/corporateSelectors';
import { useHasStartedAccountOpening } from '@/business/corporate/hooks/useHasStartedAccountOpening';
import { useIsKycRefused } from '@/business/corporate/hooks/useIsKycRefused';
import { useOfferActions } from '@/business/corporate/hooks/useOfferActions';
import { InternalAccountSuggestion } from '@/business/settings/components/InternalAccountSuggestion';
import { useTranslation } from '@/core/texts/I18n';
import { Buttons } from '@/design-system/components/buttons/Buttons';
import { OfferCard } from './OfferCard';

/** What the customer may do next: think of an account, finish its opening, or look at the offer. */
export function AccountNextActionNotification() {
  const { t } = useTranslation();
  const { navigate } = useNavigation<Navigation>();
  const offer = useSelector(selectCorporateOffer);
  const hasStartedOpening = useHasStartedAccountOpening();
  const isKycRefused = useIsKycRefused();
  const { canCreateProAccount } = useOfferActions();

  // Outranks the offer: a customer who has one but could still start an account sees the
  // suggestion instead of the card.
  if (canCreateProAccount && !hasStartedOpening && !isKycRefused) {
    return (
      <InternalAccountSuggestion
        style={{ width: 'auto', alignSelf: 'stretch', marginTop: 24, marginHorizontal: 16, marginBottom: 16 }}
      />
    );
  }
  // The card has its own button for finishing the opening, so that way isn't lost here.
  if (offer) return <OfferCard />;
  if (!canCreateProAccount) return null;
  // Left for a customer without an offer who can create an account and has started its opening or
  // was refused by KYC.
  return (
    <Buttons.Primary
      label={t('common.finalizeAccountCreation')}
      onPress={() => navigate('MODAL_KYC')}
      style={{ alignSelf: 'stretch' }}
    />
  );
}
