/*
 * Offers two rows, one leading to the user's personal information and one to the company's. It
 * reads nothing from the store and hands nothing on: the pages behind the routes select their own
 * data.
 */
import { useNavigation } from '@react-navigation/native';
import type { Navigation } from '@/app/routes/records';
import { scaleUsingHeight } from '@/core/brand/scaling';
import { useTranslation } from '@/core/texts/I18n';
import { Account } from '@/ui/icons/Account';
import { Card } from '@/ui/icons/Card';
import { ListCard } from '@/ui/list/ListCard';
import { WhitePage } from '@/ui/pages/WhitePage';

/**
 * Start of the translation keys for both rows; the company's title, for example, is found under
 * screens.profile.links.corporate.title.
 */
const TEXTS = 'screens.profile.links';

export function ProfileScreen() {
  const { t } = useTranslation();
  const { navigate } = useNavigation<Navigation>();
  return (
    <WhitePage headerSize="large" outsideTabNavigation>
      <ListCard
        style={{ marginTop: scaleUsingHeight(16) }}
        rows={[
          {
            id: 'personalInformations',
            icon: Account,
            label: t(`${TEXTS}.personalInformations.title`),
            desc: t(`${TEXTS}.personalInformations.desc`),
            onPress: () => navigate('PROFILE_USER_INFO'),
          },
          {
            id: 'corporate',
            icon: Card,
            label: t(`${TEXTS}.corporate.title`),
            desc: t(`${TEXTS}.corporate.desc`),
            onPress: () => navigate('PROFILE_CORPORATE'),
          },
        ]}
      />
    </WhitePage>
  );
}
