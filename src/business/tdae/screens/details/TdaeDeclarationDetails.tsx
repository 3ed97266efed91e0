/*
 * Shows a declared period in full, with its header, charges and footer, coloured by whether the
 * declaration is completed. The record comes from the store by the route's sort key, and the body
 * and the footer both get that same record. Closing by the bar and going back on Android both lead
 * to the service's home, but only the bar may go on to the review.
 */
import { useEffectEvent, useLayoutEffect, useMemo } from 'react';
import { useSelector } from 'react-redux';
import type { ScreenProps } from '@/app/routes/records';
import { ServiceLayout } from '@/business/services/components/ServiceLayout';
import { useReviewZeltoNavigation } from '@/business/settings/hooks/useReviewZeltoNavigation';
import { TdaeDeclarationDetailsBody } from '@/business/tdae/screens/details/TdaeDeclarationDetailsBody';
import { TdaeDeclarationDetailsFooter } from '@/business/tdae/screens/details/TdaeDeclarationDetailsFooter';
import { formatTdaePeriod } from '@/business/tdae/tdaePeriods';
import { isDeclarationCompleted } from '@/business/tdae/tdaeRecordStatus';
import { selectTdaeRecord } from '@/business/tdae/tdaeSelectors';
import { THEME } from '@/core/brand/theme';
import { useDisableAndroidBackButton } from '@/core/navigation/navigationHelpers';
import { useTranslation } from '@/core/texts/I18n';
import { NavBarLevel2 } from '@/ui/headers/NavBarLevel2';
import { WhitePage } from '@/ui/pages/WhitePage';
/** A declared period: its charges, and the ways to correct the declaration and to pay. */
export function TdaeDeclarationDetails({ navigation, route }: ScreenProps<'TDAE_DECLARATION_DETAILS'>) {
  const { t } = useTranslation();
  const { sortKey } = route.params.tdaeRecord;
  const record = useSelector(useMemo(() => selectTdaeRecord(sortKey), [sortKey]));
  const { navigateToReviewZeltoIfNotSeen } = useReviewZeltoNavigation();
  // This and the period are worked out before the check for a missing record, as the hooks below
  // use them and can't stand behind an early return.
  const isCompleted = isDeclarationCompleted(record);
  const color = isCompleted ? THEME.info[800] : THEME.white;
  const period = formatTdaePeriod(record);

  /** The service's home in the same navigator: a second one would lead back here. */
  const goHome = () => navigation.popTo('SERVICES_TDAE');
  // As an effect event it sees the latest `isCompleted` without being a dependency of the effect
  // that sets the header.
  const close = useEffectEvent(() => {
    goHome();
    if (isCompleted) navigateToReviewZeltoIfNotSeen();
  });
  // A layout effect runs before the screen is painted, so the header is set in time. It runs again
  // when the period or the colour changes.
  useLayoutEffect(() => {
    navigation.setOptions({
      headerTransparent: true,
      header: () => (
        <NavBarLevel2
          title={`${t('screens.services.urssaf.title')}\n${period}`}
          onClose={() => close()}
          style={{ color }}
        />
      ),
    });
  }, [navigation, t, period, color]);
  // The answer tells whether the press has been dealt with: true after going home, false to leave
  // it to the screen on top.
  useDisableAndroidBackButton(() => {
    // What lies above has a way back of its own, or none.
    if (!navigation.isFocused()) return false;
    goHome();
    return true;
  });
  if (!record) return null;

  return (
    <WhitePage
      headerSize="large"
      statusBarTheme="light"
      backgroundColor={isCompleted ? THEME.success.default : THEME.info[800]}
    >
      <ServiceLayout.Layout>
        <ServiceLayout.Top content={<TdaeDeclarationDetailsBody tdaeRecord={record} color={color} />} />
        <ServiceLayout.Bottom content={<TdaeDeclarationDetailsFooter tdaeRecord={record} />} />
      </ServiceLayout.Layout>
    </WhitePage>
  );
}
