/*
 * Shows a heading, a description and one button whose press runs the function from
 * `useNextActionKycNavigation`. The component keeps no state and loads nothing: that hook reads
 * the next action from the store.
 */
import { View } from 'react-native';
import { useNextActionKycNavigation } from '@/business/corporate/screens/kyc/hooks/useNextActionKycNavigation';
import { scaleUsingHeight, scaleUsingWidth } from '@/core/brand/scaling';
import { useTranslation } from '@/core/texts/I18n';
import { Buttons } from '@/design-system/components/buttons/Buttons';
import { Typography } from '@/design-system/components/typography/Typography';

/** Leads to the next step while the account is being opened. */
export function ProcessingOnboarding() {
  const { t } = useTranslation();
  // While the store holds no next action, a press does nothing. An action without a screen of its
  // own opens MODAL_KYC. The function is made anew on each render, so it uses the action that was
  // in the store at the latest one.
  const openNextStep = useNextActionKycNavigation();
  return (
    <View style={{ alignSelf: 'stretch', gap: scaleUsingHeight(12), paddingHorizontal: scaleUsingWidth(16) }}>
      <Typography.Text
        text={t('screens.processingOnboarding.title').toUpperCase()}
        role="heading"
        family="MONTSERRAT_BOLD"
        weight="H4"
      />
      <Typography.Text
        text={t('screens.processingOnboarding.description')}
        family="MUKTA_REGULAR"
        weight="H4"
        style={{ lineHeight: scaleUsingWidth(22) }}
      />
      <Buttons.Primary
        label={t('screens.processingOnboarding.cta')}
        withoutSpacing
        onPress={openNextStep}
        style={{ marginTop: scaleUsingHeight(12) }}
      />
    </View>
  );
}
