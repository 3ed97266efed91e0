/*
 * Asks the yes or no question that decides whether the user has to pick a regional bank. Yes goes
 * on to the next step, no leaves for ONBOARDING_CORPORATE, and neither saves anything here.
 */
import { useFocusEffect, useNavigation } from '@react-navigation/native';
import type { Navigation } from '@/app/routes/records';
import { useTranslation } from '@/core/texts/I18n';
import { Buttons } from '@/design-system/components/buttons/Buttons';
import { PicturePage } from '@/ui/pages/PicturePage';
import { BankDocument } from '@/ui/pictures/BankDocument';
import type { StepPageProps } from '@/ui/steps/StepNavigatorDeprecated';

/** Only a customer of the group has a regional bank to choose; the back end sets one for all others. */
export function SubBankConfirmation({ onFocus, goToNextPage }: StepPageProps) {
  const { t } = useTranslation();
  const navigation = useNavigation<Navigation>();
  // Runs whenever this step gains focus, also on a return from a later screen. The callback should
  // keep its identity between renders, or it runs again each time it changes.
  useFocusEffect(onFocus);

  return (
    <PicturePage picture={<BankDocument />} title={t('subBank.validation.title')}>
      <Buttons.Secondary
        label={t('common.no')}
        withoutSpacing
        onPress={() => navigation.navigate('ONBOARDING_CORPORATE')}
      />
      <Buttons.Primary label={t('common.yes')} withoutSpacing noMargin onPress={() => goToNextPage()} />
    </PicturePage>
  );
}
