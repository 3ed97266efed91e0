import { useShowSheet } from '@/business/bank/accounts/hooks/useShowSheet';
import { THEME } from '@/core/brand/theme';
import { navigationRef } from '@/core/navigation/navigationRef';
import { useTranslation } from '@/core/texts/I18n';
import { NavBarLevel2 } from '@/ui/headers/NavBarLevel2';
import { Information } from '@/ui/icons/Information';
import { Options } from '@/ui/icons/Options';

/** Its sheet explains what mandates are. */
export function MandateHeader() {
  const { t } = useTranslation();
  const showSheet = useShowSheet();
  const openSheet = () =>
    showSheet([
      {
        id: 'information',
        label: t('mandates.information.button'),
        icon: Information,
        onPress: () => navigationRef.navigate('MANDATE_INFORMATION'),
      },
    ]);
  return (
    <NavBarLevel2
      title={t('screens.mandates.title')}
      backgroundColor={THEME.white}
      icons={[{ icon: <Options size={32} />, label: t('common.moreInformations'), onPress: openSheet }]}
    />
  );
}
