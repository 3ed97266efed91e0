/*
 * Asks a yes or no question and saves the answer at once as `requester.isUniqueOwner` of the
 * company. The company that the update gives back, not the button pressed, decides what follows:
 * the steps for a sole owner, the list of owners for anybody else.
 */
import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { View } from 'react-native';
import { useSelector } from 'react-redux';
import type { Navigation } from '@/app/routes/records';
import { selectCorporate } from '@/business/corporate/corporateSelectors';
import { useUpdateCorporate } from '@/business/corporate/hooks/useUpdateCorporate';
import { returnToSteps } from '@/business/corporate/screens/kyc/returnToSteps';
import { scaleUsingWidth } from '@/core/brand/scaling';
import { useTranslation } from '@/core/texts/I18n';
import { Buttons } from '@/design-system/components/buttons/Buttons';
import { PicturePage } from '@/ui/pages/PicturePage';
import { AddBeneficiary } from '@/ui/pictures/AddBeneficiary';

/** Whether the user owns the whole company. */
export function KYCCompanySolePartnerScreen() {
  const { t } = useTranslation();
  const navigation = useNavigation<Navigation>();
  const corporateId = useSelector(selectCorporate)?.id;
  // Undefined until a button is pressed. It remembers which one, as `isLoading` alone can't tell
  // the two apart.
  const [answer, setAnswer] = useState<boolean>();
  // A result without a requester counts as "not the only owner" and leads to the list.
  const { updateCorporate, isLoading } = useUpdateCorporate({
    onSuccess: ({ requester }) => {
      if (requester?.isUniqueOwner) returnToSteps(navigation);
      else navigation.navigate('KYC_COMPANY_BENEFICIAL_OWNERS');
    },
  });

  // Without a company id the press has no effect, and no button is marked as pressed.
  function setUniqueOwner(isUniqueOwner: boolean) {
    if (!corporateId) return;
    setAnswer(isUniqueOwner);
    updateCorporate({ corporateId, corporate: { requester: { isUniqueOwner } } });
  }
  // While a "yes" is being saved, the yes button is loading and the no button is disabled. Once
  // loading ends both are free again, so the user can answer anew after a failure.
  const buttonProps = (isUniqueOwner: boolean) => ({
    loading: isLoading && answer === isUniqueOwner,
    disabled: isLoading && answer !== isUniqueOwner,
    onPress: () => setUniqueOwner(isUniqueOwner),
    withoutSpacing: true,
    style: { flex: 1 },
  });

  return (
    <PicturePage picture={<AddBeneficiary />} title={t('onboardingCorporate.solePartner.subtitle')}>
      <View style={{ flexDirection: 'row', gap: scaleUsingWidth(16) }}>
        <Buttons.Secondary label={t('common.no')} {...buttonProps(false)} />
        <Buttons.Primary label={t('common.yes')} noMargin {...buttonProps(true)} />
      </View>
    </PicturePage>
  );
}
