/*
 * Chooses between the offer, the home of the service, and a page with a loader or an error,
 * according to the flags of useGetCorporateTdaeInfo. For the offer and the waiting page it also
 * sets the navigation header.
 */
import { useNavigation } from '@react-navigation/native';
import { useLayoutEffect } from 'react';
import type { Navigation } from '@/app/routes/records';
import { useGetCorporateTdaeInfo } from '@/business/tdae/hooks/useGetCorporateTdaeInfo';
import { TdaeDeclarationHome } from '@/business/tdae/screens/home/TdaeDeclarationHome';
import { scaleUsingWidth } from '@/core/brand/scaling';
import { THEME } from '@/core/brand/theme';
import { useTranslation } from '@/core/texts/I18n';
import { PageLoader } from '@/design-system/components/loaders/PageLoader';
import { GenericError } from '@/ui/block/GenericError';
import { NavBarLevel2 } from '@/ui/headers/NavBarLevel2';
import { WhitePage } from '@/ui/pages/WhitePage';
import { TdaeOfferScreen } from './TdaeOfferScreen';

/** The entry of the declaration service: its offer, or the home of those who have taken it. */
export function TdaeRouter() {
  const { t } = useTranslation();
  const navigation = useNavigation<Navigation>();
  const { isOffer, isHomeReady, isLoading, reload } = useGetCorporateTdaeInfo();

  // The home brings a header with a menu.
  useLayoutEffect(() => {
    // Leaving early keeps this effect from overwriting the header that the home sets. A layout
    // effect is used so that the options are set before the screen is painted.
    if (isHomeReady) return;
    // The offer gets a white title, the loader and error page a dark one.
    const color = isOffer ? THEME.white : THEME.info[800];
    navigation.setOptions({
      headerTransparent: true,
      header: () => <NavBarLevel2 title={t('screens.services.urssaf.title')} style={{ color }} />,
    });
  }, [navigation, t, isOffer, isHomeReady]);

  // The offer is tested first and so wins if both flags are set. With neither, the page below
  // shows the loader while loading and otherwise an error whose button calls reload.
  if (isOffer) return <TdaeOfferScreen />;
  if (isHomeReady) return <TdaeDeclarationHome />;
  return (
    <WhitePage headerSize="large" style={{ justifyContent: 'center', padding: scaleUsingWidth(16) }}>
      {isLoading ? <PageLoader /> : <GenericError onRefreshPress={reload} />}
    </WhitePage>
  );
}
