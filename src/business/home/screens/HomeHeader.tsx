/*
 * Shows the bar above the home tab, with a title that depends on the time of day and two buttons,
 * one for help and one for the settings.
 */
import { useNavigation } from '@react-navigation/native';
import type { Navigation } from '@/app/routes/records';
import { EnumHomeTestIds } from '@/business/home/homeTestIds';
import { useOpenZendeskFAQ } from '@/business/settings/hooks/useOpenZendeskFAQ';
import { THEME } from '@/core/brand/theme';
import { isNight } from '@/core/format/dateHelpers';
import { useTranslation } from '@/core/texts/I18n';
import { NavBarSmall } from '@/ui/headers/NavBarSmall';
import { SearchWithQuestionMark } from '@/ui/icons/SearchWithQuestionMark';
import { Settings } from '@/ui/icons/Settings';

export function HomeHeader() {
  const { t } = useTranslation();
  const { navigate } = useNavigation<Navigation>();
  const openHelp = useOpenZendeskFAQ();
  // The hour is read while rendering, so the title changes with the next render and not at
  // nightfall itself. By day the context is undefined, which leaves the plain title.
  return (
    <NavBarSmall
      flat
      title={t('headers.home', { context: isNight() ? 'night' : undefined })}
      icons={[
        {
          icon: <SearchWithQuestionMark size={32} color={THEME.info[800]} />,
          label: t('common.needHelp'),
          onPress: openHelp,
        },
        {
          icon: <Settings size={32} color={THEME.info[800]} testID={EnumHomeTestIds.SETTINGS_BTN} />,
          label: t('headers.settings'),
          // The home stack holds just Home, so the request passes up to a navigator that knows
          // this route.
          onPress: () => navigate('HOME_SETTINGS_MAIN'),
        },
      ]}
    />
  );
}
