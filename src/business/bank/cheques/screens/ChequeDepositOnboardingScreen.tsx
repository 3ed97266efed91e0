/*
 * Presents the cheque service to a customer who has yet to ask for it, and collects agreement to
 * two sets of terms. The stored account gives each checkbox its starting value; from then on the
 * ticks live in local state and are not saved one by one. Once both are set, the main button calls
 * the hook, which records the two agreements on the account and moves on to the form. The second
 * button opens the modal about the partner.
 */
import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { View } from 'react-native';
import { useSelector } from 'react-redux';
import type { Navigation } from '@/app/routes/records';
import { selectInternalAccount } from '@/business/bank/accounts/accountsSelectors';
import { EnumOfferServiceId } from '@/business/corporate/corporateConstants';
import { useOfferServices } from '@/business/corporate/hooks/useOfferServices';
import { ContractLinks } from '@/core/brand/externalLinks';
import { scaleUsingWidth } from '@/core/brand/scaling';
import { THEME } from '@/core/brand/theme';
import { openURL } from '@/core/navigation/navigationHelpers';
import { useTranslation } from '@/core/texts/I18n';
import { Buttons } from '@/design-system/components/buttons/Buttons';
import { MixedText } from '@/design-system/components/typography/MixedText';
import { Typography } from '@/design-system/components/typography/Typography';
import { WordMark } from '@/ui/pictures/WordMark';
import { ChequePage } from './ChequePage';
import { LemonwayLogo } from './LemonwayLogo';
import { NumberedSteps } from './NumberedSteps';
import { TermsCheckbox } from './TermsCheckbox';
import { useUpdateChequeTermsOfUse } from './useUpdateChequeTermsOfUse';

/** Asks for the service: two sets of terms, then a form. */
export function ChequeDepositOnboardingScreen() {
  const { t } = useTranslation();
  const { navigate } = useNavigation<Navigation>();
  const account = useSelector(selectInternalAccount);
  const [chequeService] = useOfferServices([EnumOfferServiceId.CHECK]).offerServices;
  // Terms accepted earlier start out ticked; a missing account or missing terms start as false.
  // The initial value is read on the first render, so later changes to the account do not move a
  // tick.
  const [hasOwnTerms, setHasOwnTerms] = useState(Boolean(account?.termsOfUse?.zelto?.isAccepted));
  const [hasPartnerTerms, setHasPartnerTerms] = useState(Boolean(account?.termsOfUse?.lemonway?.isAccepted));
  // The hook gets the account and not the ticks: it records both terms as accepted whatever the
  // checkboxes hold. The disabled state of the button below is what ties the two together.
  const { updateTermsOfUse, isSubmitting } = useUpdateChequeTermsOfUse(account);

  function openOwnTerms() {
    // The address of the own terms comes with the offer service, while the partner's is a
    // constant. Until the service is there, a press on the link does nothing.
    const url = chequeService?.termsOfUse?.url;
    if (url) openURL(url);
  }

  // The button stays disabled while either tick is missing: with own terms true and partner terms
  // false, `!true || !false` gives true.
  return (
    <ChequePage>
      <View style={{ flexDirection: 'row', alignItems: 'center', gap: scaleUsingWidth(14) }}>
        <WordMark size={36} />
        <Typography.Text text="×" family="MUKTA_REGULAR" weight="H3" color={THEME.info[400]} />
        <LemonwayLogo />
      </View>
      <MixedText
        textArray={[
          { key: 'start', text: t('cheque.termsOfUse.desc.part1') },
          { key: 'partner', text: t('cheque.termsOfUse.desc.part2'), textFamily: 'MUKTA_BOLD' },
          { key: 'end', text: t('cheque.termsOfUse.desc.part3') },
        ]}
        textFamily="MUKTA_REGULAR"
        weight="H4"
        style={{ textAlign: 'center' }}
      />
      <NumberedSteps
        steps={[
          t('cheque.depositRoot.onboarding.desc.step1'),
          t('cheque.depositRoot.onboarding.desc.step2'),
          t('cheque.depositRoot.onboarding.desc.step3'),
        ]}
      />
      <TermsCheckbox
        texts="cheque.termsOfUse.conditions"
        value={hasOwnTerms}
        onChange={setHasOwnTerms}
        openTerms={openOwnTerms}
      />
      <TermsCheckbox
        texts="cheque.termsOfUse.lemonwayCondition"
        value={hasPartnerTerms}
        onChange={setHasPartnerTerms}
        openTerms={() => openURL(ContractLinks.CGU_LEMONWAY)}
      />
      <Buttons.Primary
        label={t('cheque.depositRoot.onboarding.button')}
        loading={isSubmitting}
        disabled={!hasOwnTerms || !hasPartnerTerms}
        withoutSpacing
        noMargin
        style={{ alignSelf: 'stretch' }}
        onPress={updateTermsOfUse}
      />
      <Buttons.Ternary
        label={t('common.learnMore')}
        withoutSpacing
        onPress={() => navigate('MODAL_ABOUT_LEMONWAY')}
      />
    </ChequePage>
  );
}
