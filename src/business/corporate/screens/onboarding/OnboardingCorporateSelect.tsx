/*
 * Shows the search for a company, with a button for those who can't find theirs. Each time the
 * step gets the focus it reports this to the funnel, loads the offers and clears the company
 * chosen before.
 */
import { useFocusEffect, useIsFocused, useNavigation } from '@react-navigation/native';
import { useCallback } from 'react';
import { View } from 'react-native';
import { useDispatch } from 'react-redux';
import type { Navigation } from '@/app/routes/records';
import { loadOffers } from '@/business/corporate/offersSlice';
import { resetProcess } from '@/business/corporate/setupCorporateSlice';
import { useTranslation } from '@/core/texts/I18n';
import { Buttons } from '@/design-system/components/buttons/Buttons';
import type { StepPageProps } from '@/ui/steps/StepNavigatorDeprecated';
import { CorporateSearchPanel } from './CorporateSearchPanel';

/** The search for the company. Whoever comes back to it begins anew. */
export function OnboardingCorporateSelect({ onFocus, goToPage }: StepPageProps) {
  const { t } = useTranslation();
  const dispatch = useDispatch();
  const navigation = useNavigation<Navigation>();
  // `useCallback` keeps the effect the same between renders. A new function each time would run it
  // again at every render in focus, and load and reset again.
  useFocusEffect(
    useCallback(() => {
      onFocus();
      dispatch(loadOffers());
      dispatch(resetProcess());
    }, [onFocus, dispatch]),
  );

  // Unmounting the panel drops the typed text and the results, so the next visit starts with a new
  // one. The return stands after the other hooks, whose order must not change between renders.
  if (!useIsFocused()) return null;
  return (
    <View style={{ flex: 1 }}>
      <CorporateSearchPanel goToPage={goToPage} />
      <Buttons.Ternary
        label={t('screens.services.legalPlace.initialButton')}
        onPress={() => navigation.navigate('MODAL_CORPORATE_NOT_FOUND')}
      />
    </View>
  );
}
