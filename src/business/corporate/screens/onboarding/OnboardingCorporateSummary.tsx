/*
 * Shows the chosen company once more and saves it when the user confirms. The company comes from
 * the store, where `useSelectCorporate` put it, and is kept as it was when the step mounted.
 * Confirming passes it to `useUpdateCorporateInformations`, which also leads on to the success
 * page; this step does no navigation of its own after a save.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useState } from 'react';
import { ScrollView, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { selectCorporate } from '@/business/corporate/corporateSelectors';
import { selectCompanyInformation } from '@/business/corporate/setupCorporateSlice';
import { EnumTypeAlert, setAlertMessage } from '@/core/alerts/alertSlice';
import { scaleUsingHeight, scaleUsingWidth } from '@/core/brand/scaling';
import { goBackWithRef } from '@/core/navigation/navigationHelpers';
import { useTranslation } from '@/core/texts/I18n';
import { Buttons } from '@/design-system/components/buttons/Buttons';
import { Typography } from '@/design-system/components/typography/Typography';
import { CorporateCard } from '@/ui/block/CorporateCard';
import { Message } from '@/ui/block/Message';
import type { StepPageProps } from '@/ui/steps/StepNavigatorDeprecated';
import { useUpdateCorporateInformations } from './useUpdateCorporateInformations';

/** Has the user confirm the company, which can't be changed later. */
export function OnboardingCorporateSummary({ onFocus }: StepPageProps) {
  const { t } = useTranslation();
  const dispatch = useDispatch();
  // The search forgets the company as soon as it shows again, while this step still slides away.
  const [company] = useState(useSelector(selectCompanyInformation));
  // The id of the record on file for the user, not of the company found by the search. The save
  // needs both: which record to change, and what to write into it.
  const corporateId = useSelector(selectCorporate)?.id;
  // The funnel's own way back works even during a save, so the hook has to cope with an answer
  // that arrives after the user has left this step.
  const [update, { isLoading }] = useUpdateCorporateInformations();
  useFocusEffect(onFocus);

  // With no company in the store at mount, the card is left out while the rest of the page still
  // shows. The button that rejects the company is blocked during a save.
  return (
    <View style={{ flex: 1, padding: scaleUsingWidth(16), gap: scaleUsingHeight(16) }}>
      <ScrollView contentContainerStyle={{ gap: scaleUsingHeight(16) }}>
        <Typography.Text
          text={t('onboardingCorporate.summary.headline')}
          role="heading"
          family="MUKTA_BOLD"
          weight="H3"
          centered
        />
        {company && <CorporateCard companyInformations={company} />}
        <Message withIcon variant="warning" content={t('onboardingCorporate.summary.warning')} />
      </ScrollView>
      <Buttons.Ternary
        label={t('onboardingCorporate.summary.actions.invalidate')}
        withoutSpacing
        disabled={isLoading}
        onPress={goBackWithRef}
      />
      <Buttons.Primary
        label={t('onboardingCorporate.summary.actions.validate')}
        withoutSpacing
        noMargin
        loading={isLoading}
        onPress={() => {
          // The step can be opened without a chosen company. Then there is nothing to save, and
          // the user gets an error message instead of a request.
          if (company) update({ corporateId, corporate: company });
          else dispatch(setAlertMessage({ title: t('errors.front.update'), type: EnumTypeAlert.Error }));
        }}
      />
    </View>
  );
}
