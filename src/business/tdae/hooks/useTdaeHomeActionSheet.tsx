/*
 * Sets the header of the calling screen through the navigator's options instead of drawing it. The
 * header's icon opens a sheet of choices, put together at each press from the state of that
 * moment.
 */
import { useNavigation } from '@react-navigation/native';
import { useEffectEvent, useLayoutEffect } from 'react';
import { useSelector } from 'react-redux';
import type { Navigation } from '@/app/routes/records';
import { useOpenZendeskSection } from '@/business/settings/hooks/useOpenZendeskSection';
import { ZENDESK } from '@/business/settings/ZENDESK';
import { TDAEStatus } from '@/business/tdae/tdaeConstants';
import { selectTdaeCorporateInfoStatus } from '@/business/tdae/tdaeSelectors';
import { THEME } from '@/core/brand/theme';
import { useTranslation } from '@/core/texts/I18n';
import { NavBarLevel2 } from '@/ui/headers/NavBarLevel2';
import { Options } from '@/ui/icons/Options';
import { type Choice, useChoiceSheet } from '@/ui/modals/useChoiceSheet';

/** Gives the calling screen the header of the declaration service, with its menu. */
export function useTdaeHomeActionSheet(): void {
  const { t } = useTranslation();
  const navigation = useNavigation<Navigation>();
  const showSheet = useChoiceSheet();
  const openSection = useOpenZendeskSection();
  const isAccepted = useSelector(selectTdaeCorporateInfoStatus) === TDAEStatus.Accepted;

  // An effect event sees the latest texts and status without being a dependency of the layout
  // effect below, so a change of `isAccepted` doesn't set the header again.
  const openMenu = useEffectEvent(() => {
    const group = 'screens.services.urssaf.homeActionSheet';
    const cancellation: Choice = {
      label: t(`${group}.cancelMandate`),
      run: () => navigation.navigate('MODAL_TDAE_CANCEL_MANDATE'),
      isDestructive: true,
    };
    // Only an accepted company has a mandate to cancel: it gets three choices, the others two.
    showSheet(
      [
        { label: t(`${group}.needHelp`), run: () => openSection(ZENDESK.HelpSections.TDAE_URSSAF) },
        { label: t(`${group}.learnMore`), run: () => navigation.navigate('MODAL_TDAE_TUTORIAL') },
        ...(isAccepted ? [cancellation] : []),
      ],
      t(`${group}.back`),
    );
  });

  // Before the first drawing, or the header of the navigator would flash up.
  useLayoutEffect(() => {
    const menu = {
      icon: <Options size={32} color={THEME.info[800]} />,
      label: t('common.options'),
      // Wrapped, since an effect event is to be called from within the effect and not handed on
      // itself.
      onPress: () => openMenu(),
    };
    // The options are merged into those the screen already has, and set again only when
    // `navigation` or `t` changes.
    navigation.setOptions({
      headerTransparent: true,
      header: () => <NavBarLevel2 title={t('screens.services.urssaf.title')} icons={[menu]} />,
    });
  }, [navigation, t]);
}
